namespace Velmora.Gallery;

internal sealed class CardsPage() : Page(
    "Cards",
    Section(
        "Bosses",
        "BossCard in the colour of the boss; the chosen one has a gold frame. Small ones show the head larger.",
        Shared(
            Boss(340, E_BossType.boss_vesna, 42, 5, p_power: 17_779), Boss(340, E_BossType.boss_kofi, 40, 5, p_isChosen: true),
            Boss(340, E_BossType.boss_amara, 31, 4, p_power: 13_152)),
        Side(
            Boss(200, E_BossType.boss_otto, 37, 4), Boss(200, E_BossType.boss_rosa, 100, 4, p_isChosen: true),
            Boss(200, E_BossType.boss_june, 24, 3), Boss(200, E_BossType.boss_dario, 28, 3, p_isFallen: true))),
    Section(
        "Things",
        "ItemSlot with Rarity from 0 to 5 and an amount; WeaponSlot, also empty; CardFaces for whatever can be won.",
        Side(
            Item("key", 0, "3"), Item("gift", 1, "12"), Item("card", 2, "x 40"), Item("research_points", 3, "1.2K"),
            Item("casino_chips", 4, "999 999 999"), Item("trophy", 5, "1")),
        Side(
            new WeaponSlot { Weapon = E_WeaponType.weapon_drumgun, Rarity = 4 }, new WeaponSlot { Weapon = E_WeaponType.weapon_katana, IsMirrored = true },
            new WeaponSlot { Weapon = E_WeaponType.weapon_knuckles }, new WeaponSlot()),
        Side(
            Face(CardFaces.Of(E_WeaponType.weapon_katana, E_AttributeColor.red)),
            Face(CardFaces.Of(E_BossType.boss_ingrid, E_AttributeColor.green)),
            Face(CardFaces.Of(E_WeaponType.weapon_drumgun, E_AttributeColor.blue)), Face(new Skin.CardBack()))),
    Section(
        "Players",
        "ProfileUIFrameViewManager, and UsernameAndClanDisplayer for names that players wrote.",
        Side(
            Picture(p_avatar: 4, "LV 28", p_isGolden: true), Player("Dario Quill", "The Velvet Room"),
            Picture(p_avatar: 7, "LV 7", p_isGolden: false), Player("夜の王子 🙂", null))),
    Section(
        "Rewards",
        "PossibleRewardItemManager and CurrencyDisplayer.",
        Side(
            Reward("Cash", "cash", 5_000), Reward("Research points", "research_points", 40), Reward("Keys to the vault", "key", 1),
            new Column { Gap = 14, Children = [Loot("cash", "+ 1 200", Palette.Green), Loot("gold", "- 25", Palette.Red)] })))
{
    private static Node Face(Skin.Card p_card) => new() { Width = 210, Height = 280, Look = new SkinLook(p_card) };

    private static CurrencyDisplayer Loot(string p_icon, string p_amount, SKColor p_colour)
    {
        var loot = new CurrencyDisplayer();
        loot.DisplayLootedCurrency(Pictures.Icon(p_icon), p_amount, p_colour);
        return loot;
    }

    private static BossCard Boss(
        double p_width,
        E_BossType p_boss,
        int p_level,
        int p_stars,
        long? p_power = null,
        bool p_isChosen = false,
        bool p_isFallen = false)
    {
        var card = new BossCard(p_width) { IsChosen = p_isChosen, IsFallen = p_isFallen, Power = p_power };
        card.Display(p_boss, BossRank.Of(p_boss).Color, p_level, p_stars);
        return card;
    }

    private static ItemSlot Item(string p_icon, int p_rarity, string p_amount) =>
        new() { Icon = Pictures.Icon(p_icon), Rarity = p_rarity, Amount = p_amount };

    private static ProfileUIFrameViewManager Picture(int p_avatar, string p_level, bool p_isGolden)
    {
        var picture = new ProfileUIFrameViewManager { Level = p_level };
        picture.SetData(p_avatar, p_background: p_avatar, p_isGolden);
        return picture;
    }

    private static UsernameAndClanDisplayer Player(string p_name, string? p_clan)
    {
        var player = new UsernameAndClanDisplayer { Width = 330 };
        player.DisplayUsernameAndClan(p_name, p_clan);
        return player;
    }

    private static PossibleRewardItemManager Reward(string p_name, string p_icon, int p_amount)
    {
        var reward = new PossibleRewardItemManager();
        reward.SetPossibleReward(p_name, Pictures.Icon(p_icon), p_amount);
        return reward;
    }
}
