namespace Velmora.Server.Residents;

/// <summary>What other features ask about residents. For all the rest they are players like others.</summary>
internal static class Neighbours
{
    extension(Turn turn)
    {
        /// <summary>Null for somebody real.</summary>
        public Resident? ResidentOf(Player player) =>
            turn.Look<Account>(player.Id).Home is { } home && turn.Economy.Town.Flats.ContainsKey(home.Flat) ? turn.ResidentAt(home) : null;

        /// <summary>Whether somebody, real or not, is in the game now.</summary>
        public bool IsOnline(Player player) => turn.ResidentOf(player)?.IsOnline ?? turn.Online?.Of(player.Id) is not null;

        /// <summary>Those who are in the game now. At night there may be none.</summary>
        public IEnumerable<Player> ResidentsOnline() => turn.Get<Town>(0).Tenants.Values
            .Select(turn.PlayerWith).Where(player => turn.ResidentOf(player) is { IsOnline: true });

        /// <summary>
        /// Has a resident ask for something later, as if by a client: to join a raid, to help, to answer. What is
        /// refused by then, because others were quicker, does no harm.
        /// </summary>
        public void Plan(Player resident, TimeSpan after, string request, params (string Name, object Value)[] members)
        {
            var plans = turn.Get<Plans>(0);
            var texts = members.ToDictionary(member => member.Name, member => $"{member.Value}");
            plans.All.Add(new Plan(turn.Now + after, resident.Id, request, texts));
            plans.WakeUp(turn);
        }

        /// <param name="home">Whose.</param>
        /// <param name="moment">When; now if it isn't said.</param>
        internal Resident ResidentAt(Home home, DateTime? moment = null)
        {
            var town = turn.Get<Town>(0);
            return new Resident(turn.Economy.Town, home, town.LuckOf(home.Flat), town.DaysUntil(moment ?? turn.Now));
        }
    }
}
