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
        public Json Introduce(Player player) => turn.Name(player).Add(new Json
        {
            ["trophies"] = player.Account.Trophies,
            ["corvane_power"] = player.Account.Power,
        });

        /// <summary>Only who it is.</summary>
        public Json Name(Player player) => new()
        {
            ["username"] = player.Account.Name,
            ["clan"] = player.Account.Clan is { } clan ? turn.Get<Clan>(clan).Name : "",
            ["avatar"] = player.Account.Avatar,
            ["background"] = player.Account.Background,
            ["avatar_frame"] = Value.Boolean(player.Account.HasGoldenFrame),
        };
    }
}
