using Velmora.Managers;

namespace Velmora.Server.Players;

internal static class Introduction
{
    extension(Account account)
    {
        /// <summary>As the others see it.</summary>
        public bool HasGoldenFrame => E_BenefitType.golden_vip_frame.IsFor(account.ShownVipLevel);
    }

    extension(Turn turn)
    {
        /// <summary>What every list tells of a player: a ranking, a clan, a chat, a friend.</summary>
        public Json Introduce(Player player)
        {
            var account = turn.Look<Account>(player.Id);
            return turn.Name(player).Add(new Json { ["trophies"] = account.Trophies, ["corvane_power"] = account.Power });
        }

        /// <summary>Only who it is.</summary>
        public Json Name(Player player)
        {
            var account = turn.Look<Account>(player.Id);
            return new Json
            {
                ["username"] = account.Name,
                ["clan"] = account.Clan is { } clan ? turn.Look<Clan>(clan).Name : "",
                ["avatar"] = account.Avatar,
                ["background"] = account.Background,
                ["avatar_frame"] = Value.Boolean(account.HasGoldenFrame),
            };
        }
    }
}
