namespace Velmora.Data;

/// <summary>A booster that changes a unit's attack for some seconds.</summary>
/// <param name="booster">Its item, without "item_".</param>
/// <param name="attack_change_percentage">0.2 for a fifth more, -0.3 for three tenths less.</param>
/// <param name="duration">How many seconds are left.</param>
public sealed record ActiveBooster(string booster, float attack_change_percentage, int duration);
