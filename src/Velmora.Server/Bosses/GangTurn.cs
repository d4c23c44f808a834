namespace Velmora.Server.Bosses;

/// <summary>What requests about bosses and weapons have in common.</summary>
internal static class GangTurn
{
    extension(Turn turn)
    {
        public Json Give(E_BossType boss) =>
            Describe(turn.Economy.Bosses.Bosses[boss], "boss", isNew: turn.Player.Gang.Add(boss));

        public Json Give(E_WeaponType weapon) =>
            Describe(turn.Economy.Bosses.Weapons[weapon], "weapon", isNew: turn.Player.Gang.Add(weapon));
    }

    private static Json Describe<T>(FighterKind<T> kind, string type, bool isNew)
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
