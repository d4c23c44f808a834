namespace Velmora.Gallery;

/// <summary>A boss in battle: health, the time until the next blow, and what being hit looks like.</summary>
internal sealed class BattleCard : Node
{
    private const double HEALTH = 16_900;
    private const double STRIKE_SECONDS = 3;
    private const double WIDTH = 300;

    private readonly BossCard _card;
    private readonly ProgressBar _health;
    private readonly Node _cooldown, _flash, _blow;
    private readonly Label _damage;

    private double _healthLeft = HEALTH;
    private double _sinceStrike;

    public BattleCard(string p_boss, string p_name, Tone p_colour)
    {
        Height = WIDTH * 4 / 3 + 70;
        Children =
        [
            _card = new BossCard(WIDTH) { Top = 0, Tapped = TakeBlow },
            _cooldown = new Node
            {
                Top = 0,
                Width = WIDTH,
                Height = WIDTH * 4 / 3,
                IsTouchable = false,
                Children = [new Node { Look = new Fill(Palette.Ink), Opacity = 0.55 }],
            },
            _flash = new Node
            {
                Top = 0,
                Width = WIDTH,
                Height = WIDTH * 4 / 3,
                Look = new Fill(Palette.White),
                Opacity = 0,
                IsTouchable = false,
            },
            _blow = new Node
            {
                Top = 120,
                Width = 250,
                Height = 190,
                Look = new SkinLook(new Skin.Burst()),
                Opacity = 0,
                IsTouchable = false,
                Children = [_damage = new Label("", Letters.OnMap with { Size = 54 }) { Width = 190, Shrinks = true }],
            },
            _health = new ProgressBar(Palette.Green) { Bottom = 0, Width = WIDTH, Height = 42 },
        ];
        _card.Display(p_boss, p_name, level: 40, stars: 4, p_colour);
        ShowHealth();
    }

    protected override void OnFrame()
    {
        _sinceStrike = (_sinceStrike + Delta) % STRIKE_SECONDS;
        _cooldown.Mask = Mask.Dial(_sinceStrike / STRIKE_SECONDS);
    }

    protected override void OnStarted()
    {
        _sinceStrike = Stage.Device.Chance.NextDouble() * STRIKE_SECONDS;
        Run(C_BeHitNowAndThen());
    }

    private async Routine C_BeHitNowAndThen()
    {
        while (true)
        {
            await Wait.Seconds(2 + 3 * Stage.Device.Chance.NextDouble());
            TakeBlow();
        }
    }

    private void TakeBlow()
    {
        var damage = Stage.Device.Chance.Next(900, 3_000);
        _healthLeft = _healthLeft <= damage ? HEALTH : _healthLeft - damage;
        ShowHealth();
        _damage.Text = $"-{Notation.SpacedNumber(damage)}";
        _flash.FadeFrom(0.8, 0.25);
        _card.MoveXTo(10, 0.04, Ease.InOutSine).BackAndForth(times: 6);
        (_blow.Opacity, _blow.Scale) = (1, 1);
        InOrder(_blow.ScaleFrom(0.3, 0.2, Ease.OutBack), Rest(0.5), _blow.FadeTo(0, 0.3));
    }

    private void ShowHealth()
    {
        _health.Share = _healthLeft / HEALTH;
        _health.Colour = _healthLeft < HEALTH / 3 ? Palette.Red : Palette.Green;
        _health.Text = $"{Notation.SpacedNumber((long)_healthLeft)} / {Notation.SpacedNumber((long)HEALTH)}";
    }
}
