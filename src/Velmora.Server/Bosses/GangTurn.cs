namespace Velmora.Server.Bosses;

/// <summary>What requests about bosses and weapons have in common.</summary>
internal static class GangTurn
{
    extension(Turn turn)
    {
        /// <summary>Each may turn out to be a duplicate, and those live in the mansion. Refuses if there is no room for so many.</summary>
        public void CheckRoomForBosses(int bosses) => turn.CheckRoom(
            E_EmpireBuildingType.boss_mansion, Yield.duplicate_boss_capacity, turn.Player.Gang.Bosses.Values, bosses);

        /// <summary>The same for weapons and the armoury.</summary>
        public void CheckRoomForWeapons(int weapons) => turn.CheckRoom(
            E_EmpireBuildingType.weapon_storage, Yield.duplicate_weapon_capacity, turn.Player.Gang.Weapons.Values, weapons);

        /// <summary>What the mansion tells of those who live there.</summary>
        public Json DescribeMansion() => turn.DescribeHome("bosses", turn.Player.Gang.Bosses.Values, turn.PowerOfBosses(turn.Player));

        /// <summary>And the armoury.</summary>
        public Json DescribeArmoury() => turn.DescribeHome("weapons", turn.Player.Gang.Weapons.Values, turn.PowerOfWeapons(turn.Player));

        private Json DescribeHome(string name, IReadOnlyCollection<Fighter> owned, int power) => new()
        {
            [$"{name}_collected"] = owned.Count,
            [$"{name}_duplicate"] = turn.InTheWay(owned),
            [$"{name}_power"] = power,
        };

        public Json Give(E_BossType boss) =>
            Describe(turn.Economy.Bosses.Bosses[boss], "boss", isNew: turn.Player.Gang.Add(boss));

        public Json Give(E_WeaponType weapon) =>
            Describe(turn.Economy.Bosses.Weapons[weapon], "weapon", isNew: turn.Player.Gang.Add(weapon));

        private void CheckRoom(E_EmpireBuildingType type, Yield capacity, IEnumerable<Fighter> owned, int wanted)
        {
            var building = turn.Player.City.Buildings.Find(building => building.Type == type && building.Level > 0);
            Refuse.If(building is null, $"no_{type}");
            Refuse.If(turn.LevelOf(building)[capacity] - turn.InTheWay(owned) < wanted, $"{type}_full");
        }

        /// <summary>Duplicates take room until they are merged. When nobody can get any better, they are welcome.</summary>
        private int InTheWay(IEnumerable<Fighter> owned) =>
            owned.All(one => one.Level == turn.Economy.Bosses.Growth.LastLevel) ? 0 : owned.Sum(one => one.Duplicates);
    }

    internal static Json Describe<T>(FighterKind<T> kind, string type, bool isNew)
        where T : struct, Enum => new()
        {
            ["type"] = type,
            ["name"] = kind.Name,
            ["rarity"] = (int)kind.Rarity,
            ["color"] = kind.Color,
            ["amount"] = 1,
            ["max_attack"] = kind.MaxAttack,
            ["max_defence"] = kind.MaxDefence,
            [$"new_{type}"] = isNew ? 1 : 0,
        };
}
