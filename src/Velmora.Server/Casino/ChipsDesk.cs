namespace Velmora.Server.Casino;

/// <summary>Chips, for gold or now and then for nothing.</summary>
internal static class ChipsDesk
{
    private const int FreeChips = 10;

    public static Json Buy(Turn turn)
    {
        turn.RefuseWithoutCasino();
        var chips = turn.Number("amount");
        var pack = turn.Economy.Casino.ChipPacks.Values.FirstOrDefault(one => one.Chips == chips);
        Refuse.If(pack is null, "not_for_sale");
        turn.Player.Purse.Pay(Gold, pack.Gold);
        turn.Player.Purse.Earn(CasinoChips, pack.Chips);
        return new Json();
    }

    public static Json CollectFree(Turn turn)
    {
        turn.RefuseWithoutCasino();
        turn.TakeFree(Wait.FreeChips);
        turn.Player.Purse.Earn(CasinoChips, FreeChips);
        return new Json { ["free_chips_in"] = turn.SecondsUntilFree(Wait.FreeChips) };
    }
}
