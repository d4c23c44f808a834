namespace Velmora.Server.Pvp;

internal static class ChestTurn
{
    extension(Turn turn)
    {
        /// <summary>Gives the player what comes out of it, as clients read it.</summary>
        public Value Open(WeaponChest chest) =>
            [.. chest.Draw(turn.Economy.Bosses, turn.Chance).ToList().Select(turn.Give), .. turn.Give(chest.Items)];
    }
}
