namespace Velmora.Art.Items;

/// <summary>Every icon by name.</summary>
internal static class ItemList
{
    public static readonly Picture[] All =
    [
        new("gold", Resources.Gold),
        new("cash", Resources.Cash),
        new("weed", Resources.Weed),
        new("concrete", Resources.Concrete),
        new("steel", Resources.Steel),
        new("research_points", Resources.Research),
        new("casino_chips", Resources.Chips),

        new("key", Treasures.Key),
        new("card", Treasures.Card),
        new("xp", Treasures.Experience),
        new("gift", Treasures.Gift),
        new("trophy", Treasures.Trophy),
        new("wheel", Treasures.Wheel),

        new("energy", Signs.Energy),
        new("power", Signs.Power),
        new("shield", Signs.Shield),
        new("heart", Signs.Heart),
        new("clock", Signs.Clock),
        new("lock", Signs.Lock),
        new("mail", Signs.Mail),
        new("gear", Signs.Gear),
        new("list", Signs.List),
        new("calendar", Signs.Calendar),
        new("plus", Signs.Plus),
        new("arrow", Signs.Arrow),
        new("hammer", Signs.Hammer),
        new("cross", Signs.Cross),

        new("campaign", Places.Campaign),
        new("crimes", Places.Crimes),
        new("empire", Places.Empire),
        new("shop", Places.Shop),
        new("clans", Places.Clans),
        new("copter", Places.Copter),

        new("crown", Shortcuts.Crown),
        new("bag", Shortcuts.Bag),
        new("phone", Shortcuts.Phone),
        new("chat", Shortcuts.Chat),
        new("duel", Shortcuts.Duel),
        new("hat", Shortcuts.Hat),
        new("machine", Shortcuts.Machine),
        new("chest", Shortcuts.Chest),

        .. Avatars.All,
    ];
}
