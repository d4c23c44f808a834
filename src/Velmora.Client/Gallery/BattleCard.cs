namespace Velmora.Gallery;

/// <summary>A boss in battle: health, the time until the next blow, and what being hit looks like.</summary>
internal sealed class BattleCard : Node
{
    private const double HEALTH = 16_900;
    private const double STRIKE_SECONDS = 3;
    private const double CARD_WIDTH = 300;

    private readonly BossCard card;
    private readonly ProgressBar health;
    private readonly Node cooldown, flash, blow;
    private readonly Label damageLabel;

    private double healthLeft = HEALTH;
    private double sinceStrike;

    public BattleCard(E_BossType p_boss)
    {
        Height = CARD_WIDTH * 4 / 3 + 70;
        Children =
        [
            card = new BossCard(CARD_WIDTH) { Top = 0, Tapped = TakeBlow },
            cooldown = new Node
            {
                Top = 0,
                Width = CARD_WIDTH,
                Height = CARD_WIDTH * 4 / 3,
                IsTouchable = false,
                Children = [new Node { Look = new Fill(Palette.Ink), Opacity = 0.55 }],
            },
            flash = new Node
            {
                Top = 0,
                Width = CARD_WIDTH,
                Height = CARD_WIDTH * 4 / 3,
                Look = new Fill(Palette.White),
                Opacity = 0,
                IsTouchable = false,
            },
            blow = new Node
            {
                Top = 120,
                Width = 250,
                Height = 190,
                Look = new SkinLook(new Skin.Burst()),
                Opacity = 0,
                IsTouchable = false,
                Children = [damageLabel = new Label("", Letters.OnMap with { Size = 54 }) { Width = 190, Shrinks = true }],
            },
            health = new ProgressBar(Palette.Green) { Bottom = 0, Width = CARD_WIDTH, Height = 42 },
        ];
        card.Display(p_boss, BossRank.Of(p_boss).Color, p_level: 40, p_stars: 4);
        ShowHealth();
    }

    protected override void OnFrame()
    {
        sinceStrike = (sinceStrike + Delta) % STRIKE_SECONDS;
        cooldown.Mask = Mask.Dial(sinceStrike / STRIKE_SECONDS);
    }

    protected override void OnStarted()
    {
        sinceStrike = Stage.Device.Chance.NextDouble() * STRIKE_SECONDS;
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
        healthLeft = healthLeft <= damage ? HEALTH : healthLeft - damage;
        ShowHealth();
        damageLabel.Text = $"-{Notation.SpacedNumber(damage)}";
        flash.FadeFrom(0.8, 0.25);
        card.MoveXTo(10, 0.04, Ease.InOutSine).BackAndForth(times: 6);
        (blow.Opacity, blow.Scale) = (1, 1);
        InOrder(blow.ScaleFrom(0.3, 0.2, Ease.OutBack), Rest(0.5), blow.FadeTo(0, 0.3));
    }

    private void ShowHealth()
    {
        health.Share = healthLeft / HEALTH;
        health.Colour = healthLeft < HEALTH / 3 ? Palette.Red : Palette.Green;
        health.Text = $"{Notation.SpacedNumber((long)healthLeft)} / {Notation.SpacedNumber((long)HEALTH)}";
    }
}
