namespace Velmora.Server.Casino;

internal static class CasinoFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("casino_prepare", Hall.Enter, CasinoChips),
            new("casino_wheel_of_fortune", Wheel.Spin, CasinoChips),
            new("casino_slot_machine", SlotMachine.Spin),
            new("casino_higher_lower", HigherLower.Play, CasinoChips),
            new("casino_buy_chips", ChipsDesk.Buy, CasinoChips, Gold),
            new("casino_collect_free_chips", ChipsDesk.CollectFree, CasinoChips),
            new("casino_chips_produce", ChipsProduction.CatchUp),
            new("casino_shop_items", CasinoShop.List) { CanBeAskedAgain = true },
            new("casino_shop_buy", CasinoShop.Buy, CasinoChips, CorvanePower),
            new("golden_machine_prepare", GoldenMachine.Prepare),
            new("golden_machine_spin", GoldenMachine.Spin, Gold),
            new("golden_machine_chest_collect", GoldenMachine.OpenChest),
        ],
        UserData = turn => new Json { ["golden_machine_timer"] = turn.SecondsUntilFree(Wait.GoldenMachine) },
    };
}
