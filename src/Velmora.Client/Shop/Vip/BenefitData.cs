namespace Velmora.Data;

/// <summary>Something that a VIP level gives.</summary>
/// <param name="Type">What it is.</param>
/// <param name="Value">How much of it; 0 for what one has or hasn't.</param>
/// <param name="Before">How much it was at the level before.</param>
/// <param name="IsNew">It came since then, or grew.</param>
public sealed record BenefitData(E_BenefitType Type, int Value, int Before, bool IsNew);
