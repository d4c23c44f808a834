namespace Velmora.Managers;

/// <summary>
/// A row of arrows in the colour of whoever shoots. They come on and go off one by one, and a light runs along them. Where they point,
/// sparks fly.
/// </summary>
public sealed class ShootingArrows : Node
{
    private const int ARROWS = 5;
    private const double SECONDS = 0.6;
    private const double DARK = 0.3;

    /// <summary>How far beyond the last arrow the enemy stands.</summary>
    private const double HIT = 170;

    private static readonly ParticleBurst sparks = new(Pictures.Part("spark_revive"))
    {
        Count = 22, Life = (0.2, 0.45), Speed = (120, 420), Size = (24, 64), EndSize = 0.3, Colour = Palette.PaleGold,
    };

    private readonly Particles hits;
    private readonly Image[] arrows = [.. Enumerable.Range(0, ARROWS).Select(_ => new Image { Opacity = 0 })];

    private double lit, light;
    private bool isShooting;

    /// <param name="p_isUp">Whether they point up, as the player's do.</param>
    public ShootingArrows(bool p_isUp)
    {
        hits = new Particles { Width = 0, Height = 0, Anchor = (0.5, p_isUp ? 1 : 0), Y = p_isUp ? HIT : -HIT };
        (Width, Height, IsTouchable, Children) = (100, 400, false, [.. arrows, hits]);
        foreach (var (i, arrow) in arrows.Index())
        {
            var way = i / (ARROWS - 1.0);
            (arrow.Width, arrow.Anchor, arrow.ScaleY) = (100 + 40 * way, (0.5, p_isUp ? way : 1 - way), p_isUp ? 1 : -1);
        }
    }

    public void Shoot(E_AttributeColor p_color)
    {
        var look = Pictures.Part($"arrow_{p_color}");
        Array.ForEach(arrows, arrow => arrow.Look = look);
        (isShooting, light) = (true, 0);
        hits.Loop(sparks);
    }

    public void StopShooting()
    {
        isShooting = false;
        hits.Stop();
    }

    protected override void OnFrame()
    {
        var step = Delta / SECONDS;
        lit = Math.Clamp(lit + (isShooting ? step : -step), 0, 1);
        light = (light + step) % 1;
        for (var i = 0; i < ARROWS; i++)
        {
            var distance = Math.Abs(light * (ARROWS + 1) - 1 - i);
            arrows[i].Opacity = lit * ARROWS > i ? Math.Max(DARK, 1 - distance / 2) : 0;
        }
    }
}
