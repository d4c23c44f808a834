namespace Velmora.API.PVP;

/// <summary>A boss or a weapon as a team knows it.</summary>
public sealed record TeamOverviewItem
{
    /// <summary>Without "boss_" or "weapon_".</summary>
    public string name = "";

    /// <summary>In stars.</summary>
    public int rarity;
    public E_AttributeColor color;
    public int level;
    public float defence;
    public float attack;

    /// <summary>It has to be healed or repaired before it can fight.</summary>
    public bool needs_recover;

    public int CorvanePower => (int)MathF.Round(defence) + (int)MathF.Round(attack);
}
