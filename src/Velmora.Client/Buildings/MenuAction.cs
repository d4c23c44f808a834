namespace Velmora.Managers;

/// <summary>A round button with its name below.</summary>
internal sealed class MenuAction : RoundButton
{
    private const double NAME_WIDTH = 164;
    private const double NAME_DEPTH = 72;

    public MenuAction(string p_icon, string p_key)
        : base(p_icon)
    {
        Name = p_key;
        Add(new LocalizeString(p_key, Letters.SmallName) { Width = NAME_WIDTH, Bottom = -NAME_DEPTH, Shrinks = true });
    }

    public int Price
    {
        set => Timer = value == 0 ? LocalizationManager.GetKeyValue("free_upper") : $"<sprite=gold> {Notation.SpacedNumber(value)}";
    }

    /// <summary>Its name belongs to it: many tap on that.</summary>
    protected override bool Covers(double p_x, double p_y) =>
        Math.Abs(p_x - Width / 2) < NAME_WIDTH / 2 && p_y >= 0 && p_y < Height + NAME_DEPTH;
}
