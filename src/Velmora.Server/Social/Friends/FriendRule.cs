namespace Velmora.Server.Social.Friends;

/// <summary>How friends are made, by its name in the table.</summary>
public enum FriendRule
{
    RaidedTogether, HelpedBuilding, WasHelped, ClanLeagueFinished, FirstFriend, EachFurtherFriend, GoldForAResident,
    GoldForAnInvitedPlayer, PowerfulFrom, NewcomerForDays,
    HeadquarterOfInvited,
}
