namespace Velmora.Gallery;

internal sealed class CardsPage() : Page(
    "Cards",
    Section(
        "Bosses",
        "BossCard in the colour of the boss; the chosen one has a gold frame. Small ones show the head larger.",
        Shared(
            Boss(340, E_BossType.boss_vesna, 42, 5, power: 17_779), Boss(340, E_BossType.boss_kofi, 40, 5, isChosen: true),
            Boss(340, E_BossType.boss_amara, 31, 4, power: 13_152)),
        Side(
            Boss(200, E_BossType.boss_otto, 37, 4), Boss(200, E_BossType.boss_rosa, 100, 4, isChosen: true),
            Boss(200, E_BossType.boss_june, 24, 3), Boss(200, E_BossType.boss_dario, 28, 3, isFallen: true))),
    Section(
        "Things",
        "ItemSlot with Rarity from 0 to 5 and an amount; WeaponSlot, also empty; CardFaces for whatever can be won.",
        Side(
            Item("key", 0, "3"), Item("gift", 1, "12"), Item("card", 2, "x 40"), Item("research_points", 3, "1.2K"),
            Item("casino_chips", 4, "999 999 999"), Item("trophy", 5, "1")),
        Side(
            new WeaponSlot { Weapon = E_WeaponType.weapon_drumgun }, new WeaponSlot { Weapon = E_WeaponType.weapon_katana, IsMirrored = true },
            new WeaponSlot { Weapon = E_WeaponType.weapon_knuckles }, new WeaponSlot()),
        Side(
            Face(CardFaces.Of(E_WeaponType.weapon_katana, E_AttributeColor.red)),
            Face(CardFaces.Of(E_BossType.boss_ingrid, E_AttributeColor.green)),
            Face(CardFaces.Of(E_WeaponType.weapon_drumgun, E_AttributeColor.blue)), Face(new Skin.CardBack()))),
    Section(
        "Players",
        "ProfileUIFrameViewManager, and UsernameAndClanDisplayer for names that players wrote.",
        Side(
            Picture(avatar: 4, "LV 28", isGolden: true), Player("Dario Quill", "The Velvet Room"),
            Picture(avatar: 7, "LV 7", isGolden: false), Player("夜の王子 🙂", null))),
    Section(
        "Rewards",
        "PossibleRewardItemManager and CurrencyDisplayer.",
        Side(
            Reward("Cash", "cash", 5_000), Reward("Research points", "research_points", 40), Reward("Keys to the vault", "key", 1),
            new Column { Gap = 14, Children = [Loot("cash", "+ 1 200", Palette.Green), Loot("gold", "- 25", Palette.Red)] })))
{
    private static Node Face(Skin.Card card) => new() { Width = 210, Height = 280, Look = new SkinLook(card) };

    private static CurrencyDisplayer Loot(string icon, string amount, SKColor colour)
    {
        var loot = new CurrencyDisplayer();
        loot.DisplayLootedCurrency(Pictures.Icon(icon), amount, colour);
        return loot;
    }

    private static BossCard Boss(
        double width,
        E_BossType boss,
        int level,
        int stars,
        long? power = null,
        bool isChosen = false,
        bool isFallen = false)
    {
        var card = new BossCard(width) { IsChosen = isChosen, IsFallen = isFallen, Power = power };
        card.Display(boss, BossRank.Of(boss).Color, level, stars);
        return card;
    }

    private static ItemSlot Item(string icon, int rarity, string amount) =>
        new() { Icon = Pictures.Icon(icon), Rarity = rarity, Amount = amount };

    private static ProfileUIFrameViewManager Picture(int avatar, string level, bool isGolden)
    {
        var picture = new ProfileUIFrameViewManager { Level = level };
        picture.SetData(avatar, p_background: avatar, isGolden);
        return picture;
    }

    private static UsernameAndClanDisplayer Player(string name, string? clan)
    {
        var player = new UsernameAndClanDisplayer { Width = 330 };
        player.DisplayUsernameAndClan(name, clan);
        return player;
    }

    private static PossibleRewardItemManager Reward(string name, string icon, int amount)
    {
        var reward = new PossibleRewardItemManager();
        reward.SetPossibleReward(name, Pictures.Icon(icon), amount);
        return reward;
    }
}
