namespace Velmora;

/// <summary>The symbols of a reel, in their order.</summary>
public enum E_SlotMachineItem { None, Watermelon, Bell, Diamond, Bar, Cherry, Lemon, Heart, Seven }
