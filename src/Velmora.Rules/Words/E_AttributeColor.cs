namespace Velmora;

/// <summary>Each colour of bosses and weapons beats another.</summary>
public enum E_AttributeColor { none, green, blue, red }
