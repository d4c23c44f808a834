namespace Velmora.Gallery;

/// <summary>A boss in battle: health, the time until the next blow, and what being hit looks like.</summary>
internal sealed class BattleCard : Node
{
    private const double Health = 16_900;
    private const double StrikeSeconds = 3;
    private const double CardWidth = 300;

    private readonly BossCard _card;
    private readonly ProgressBar _health;
    private readonly Node _cooldown, _flash, _blow;
    private readonly Label _damage;

    private double _healthLeft = Health;
    private double _sinceStrike;

    public BattleCard(E_BossType boss)
    {
        Height = CardWidth * 4 / 3 + 70;
        Children =
        [
            _card = new BossCard(CardWidth) { Top = 0, Tapped = TakeBlow },
            _cooldown = new Node
            {
                Top = 0,
                Width = CardWidth,
                Height = CardWidth * 4 / 3,
                IsTouchable = false,
                Children = [new Node { Look = new Fill(Palette.Ink), Opacity = 0.55 }],
            },
            _flash = new Node
            {
                Top = 0,
                Width = CardWidth,
                Height = CardWidth * 4 / 3,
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
            _health = new ProgressBar(Palette.Green) { Bottom = 0, Width = CardWidth, Height = 42 },
        ];
        _card.Display(boss, BossRank.Of(boss).Color, level: 40, stars: 4);
        ShowHealth();
    }

    protected override void OnFrame()
    {
        _sinceStrike = (_sinceStrike + Delta) % StrikeSeconds;
        _cooldown.Mask = Mask.Dial(_sinceStrike / StrikeSeconds);
    }

    protected override void OnStarted()
    {
        _sinceStrike = Stage.Device.Chance.NextDouble() * StrikeSeconds;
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
        _healthLeft = _healthLeft <= damage ? Health : _healthLeft - damage;
        ShowHealth();
        _damage.Text = $"-{Notation.SpacedNumber(damage)}";
        _flash.FadeFrom(0.8, 0.25);
        _card.MoveXTo(10, 0.04, Ease.InOutSine).BackAndForth(times: 6);
        (_blow.Opacity, _blow.Scale) = (1, 1);
        InOrder(_blow.ScaleFrom(0.3, 0.2, Ease.OutBack), Rest(0.5), _blow.FadeTo(0, 0.3));
    }

    private void ShowHealth()
    {
        _health.Share = _healthLeft / Health;
        _health.Colour = _healthLeft < Health / 3 ? Palette.Red : Palette.Green;
        _health.Text = $"{Notation.SpacedNumber((long)_healthLeft)} / {Notation.SpacedNumber((long)Health)}";
    }
}
