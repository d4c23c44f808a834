using TankArt = Velmora.Art.Arena.BossTank;

namespace Velmora.Managers;

/// <summary>A boss in his tank, and how much of him is left.</summary>
public sealed class BossTankDisplayer : Node
{
    private const double TANK_SCALE = 0.74;
    private const double SECONDS_TO_LOOK = 1.6;
    private const double WIDEST_LOOK = 24;

    private readonly Node tank;
    private readonly ProgressBar fillBar;

    private Motion? defenceBarAnimation;

    public BossTankDisplayer()
    {
        (Width, Height) = (860, 760);
        Children =
        [
            new Node { Width = 860, Height = 620, Top = 20, Opacity = 0.55, Look = new SkinLook(new Skin.Puff(Palette.Violet)) },
            tank = new Node { Width = 0, Height = 0, Y = -126, Scale = TANK_SCALE },
            fillBar = new ProgressBar(Palette.Red) { Bottom = 0, Width = 680, Height = 54 },
        ];
    }

    public void DisplayBoss(E_BossType p_boss, E_AttributeColor p_color)
    {
        var (cradle, machine) = (TankArt.Cradle, new BossTank(p_color));
        var card = new BossCard(cradle.Width) { Y = -cradle.MidY, IsTouchable = false };
        card.Display(p_boss, p_color, p_level: 0, (int)BossRank.Of(p_boss).Rarity);
        tank.Refill([machine, card]);
        machine.LookAround(WIDEST_LOOK, SECONDS_TO_LOOK);
    }

    public void SetDefenceBarValue(double p_normalizedValue)
    {
        defenceBarAnimation?.Stop();
        ShowDefence(p_normalizedValue);
    }

    /// <summary>It rises to the value, so that one sees how much is missing.</summary>
    public void SetAndAnimateDefenceBarValue(double p_normalizedNewValue)
    {
        SetDefenceBarValue(0);
        defenceBarAnimation = Animate(0, p_normalizedNewValue, 1.5, ShowDefence).Delayed(0.9);
    }

    private void ShowDefence(double p_value) => (fillBar.Share, fillBar.Text) = (p_value, $"{Math.Ceiling(100 * p_value)} %");
}
