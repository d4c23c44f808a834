using Velmora.Server.Crimes;
using Velmora.Server.Guidance;
using Velmora.Server.Turns;
using static Velmora.Server.Guidance.Deed;

namespace Velmora.Balancing.Parts;

/// <summary>Takes the rewards of the main quest and the side quests. Nobody plays for them, but all that is done counts.</summary>
internal sealed class Quests(Life life) : Part(life)
{
    private const int VipLevelOfAutoBattle = 4;

    /// <summary>What other people or a moment's visit to a screen bring about.</summary>
    private static readonly Deed[] DoneOnTheWay =
        [clan_join_create, player_profile, change_avatar, change_username, secure_account, starter_deal];

    private bool _isAtHome;

    /// <summary>The building that the main quest is about; none if it is about something else.</summary>
    public static E_EmpireBuildingType Asked(Turn turn)
    {
        var name = $"{turn.Economy.Quests.Main.ElementAtOrDefault(turn.Player.Quests.MainDone)?.Key}";
        return Enum.TryParse<E_EmpireBuildingType>(name.Replace("build_", ""), out var type) ? type : default;
    }

    public override void Play(Turn turn)
    {
        if (!_isAtHome)
        {
            _isAtHome = true;
            Array.ForEach(DoneOnTheWay, deed => turn.Happened(deed));
        }

        foreach (var (place, level) in Life.Crimes.Levels)
        {
            turn.Player.Record.Places[place] = new RobbedPlace { Level = level };
        }

        turn.Ask(turn.Player, "quests_overview");
        foreach (var quest in CurrentQuest.Of(turn, turn.Player).Where(quest => quest.IsDone))
        {
            turn.Ask(turn.Player, "quests_collect", ("quest_id", quest.Name));
        }
    }

    public override void EndDay(Turn turn)
    {
        // This world has no slot machine.
        turn.Happened(spin_slot_machine, times: 5);
        if (turn.Player.Account.VipLevel >= VipLevelOfAutoBattle)
        {
            turn.Happened(pvp_auto_battle);
        }
    }
}
