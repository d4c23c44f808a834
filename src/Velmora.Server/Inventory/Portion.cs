namespace Velmora.Server.Inventory;

/// <summary>So much of a thing: what a table gives, or asks for.</summary>
public readonly record struct Portion(E_ItemType Item, Amount Amount);
