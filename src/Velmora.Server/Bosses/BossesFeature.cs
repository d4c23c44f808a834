namespace Velmora.Server.Bosses;

internal static class BossesFeature
{
    private static readonly Collection<E_BossType> Bosses = new("boss", Deed.boss_up, gang => gang.Bosses, tables => tables.Bosses);
    private static readonly Collection<E_WeaponType> Weapons = new("weapon", Deed.weapon_up, gang => gang.Weapons, tables => tables.Weapons);

    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("boss_center", BossCenter.Show),
            new("boss_recruit", BossCenter.Recruit, Gold, CorvanePower),
            .. Bosses.Requests,
            .. Weapons.Requests,
            new("boss_training_camp_overview", TrainingCamp.List),
            new("boss_training_camp_produce", TrainingCamp.Start, Cash, BossCoins),
            new("boss_training_camp_produce_more", TrainingCamp.AddPiece, Cash, BossCoins),
            new("boss_training_camp_produce_less", TrainingCamp.Bench.TakePieceBack, Cash, BossCoins),
            new("boss_training_camp_produce_cancel", TrainingCamp.Bench.Cancel, Cash),
            new("boss_training_camp_produce_collect", TrainingCamp.Collect, CorvanePower),
            new("boss_training_camp_produce_instant", TrainingCamp.Finish, Gold, CorvanePower),
        ],
        UserData = BossCenter.Greet,
    };
}
