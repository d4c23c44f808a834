namespace Velmora.Server.Social;

/// <summary>Which portraits a player can show himself with.</summary>
internal static class Portraits
{
    private const int FirstOfVip = 100;

    public static Json List(Turn turn) => new()
    {
        ["avatar"] = [.. Avatars(turn.Player).Select(avatar => (Value)(int)avatar)],
        ["background"] = [.. Backgrounds(turn.Player).Select(background => (Value)(int)background)],
    };

    /// <summary>What isn't named stays as it is.</summary>
    public static Json Update(Turn turn)
    {
        var (player, account) = (turn.Player, turn.Player.Account);
        if (turn.Has("avatar"))
        {
            account.Avatar = turn.Number("avatar");
            Refuse.Unless(Avatars(player).Contains((E_ProfileAvatar)account.Avatar), "not_yours");
        }

        if (turn.Has("background"))
        {
            account.Background = turn.Number("background");
            Refuse.Unless(Backgrounds(player).Contains((E_ProfileBackground)account.Background), "not_yours");
        }

        turn.Happened(Deed.change_avatar);
        return new Json { ["avatar"] = account.Avatar, ["background"] = account.Background };
    }

    /// <summary>Those that everybody has, those that were bought, and one for each VIP level.</summary>
    private static IEnumerable<E_ProfileAvatar> Avatars(Player player) => Enum.GetValues<E_ProfileAvatar>().Where(avatar =>
        $"{avatar}".StartsWith("Default") || player.Customer.Avatars.Contains(avatar) || IsOfVip(player, (int)avatar));

    private static IEnumerable<E_ProfileBackground> Backgrounds(Player player) => Enum.GetValues<E_ProfileBackground>().Where(one =>
        one is E_ProfileBackground.Default || player.Customer.Backgrounds.Contains(one) || IsOfVip(player, (int)one));

    private static bool IsOfVip(Player player, int portrait) =>
        portrait > FirstOfVip && portrait <= FirstOfVip + player.Account.VipLevel;
}
