using Velmora.Server.Empire;
using Velmora.Server.Guidance;
using Velmora.Server.Inventory;
using Velmora.Server.Power;
using Velmora.Server.Turns;
using static Velmora.E_QuestKey;

namespace Velmora.Balancing.Parts;

/// <summary>Takes the rewards of the main quest and the side quests. Nobody plays for them, but all that is done counts.</summary>
internal sealed class Quests(Life life) : Part(life)
{
    private const string Build = "build_";

    /// <summary>What other people or a moment's visit to a screen bring about.</summary>
    private static readonly E_QuestKey[] DoneOnTheWay =
        [finish_tutorial, clan_join_create, player_profile, change_avatar, change_username, secure_account, starter_deal];

    private readonly HashSet<E_QuestKey> _once = [];
    private readonly Dictionary<E_QuestKey, DateTime> _lastOffer = [];
    private readonly List<Place> _places = [];
    private int _mainFrom;

    /// <summary>How many of the main quests are done.</summary>
    public int Main { get; private set; }

    /// <summary>The building that the main quest is about; none if it is about something else.</summary>
    public E_EmpireBuildingType Asked(Turn turn)
    {
        var name = $"{turn.Economy.Quests.Main.ElementAtOrDefault(Main)?.Key}";
        return Enum.TryParse<E_EmpireBuildingType>(name.Replace(Build, ""), out var type) ? type : default;
    }

    public override void Play(Turn turn)
    {
        if (turn.Economy.Quests.Main.ElementAtOrDefault(Main) is { } quest
            && (quest.Counts is QuestCount.New ? Counted(turn, quest.Key) - _mainFrom : Progress(turn, quest.Key)) >= quest.Target)
        {
            Claim(turn, quest.Rewards);
            Main++;
            _mainFrom = turn.Economy.Quests.Main.ElementAtOrDefault(Main) is { } next ? Counted(turn, next.Key) : 0;
        }

        if (_places.Count == 0)
        {
            _places.AddRange(turn.Economy.Quests.Places.Values.SelectMany(
                kind => Enumerable.Range(0, kind.Places).Select(_ => new Place(kind))));
        }

        foreach (var place in _places)
        {
            PlaySide(turn, place);
        }
    }

    private static void Claim(Turn turn, IReadOnlyList<Portion> rewards)
    {
        turn.Give(rewards);
        turn.Happened(Deed.complete_quest);
    }

    private void PlaySide(Turn turn, Place place)
    {
        if (place.Quest is { } quest)
        {
            if (Progress(turn, quest.Key) - place.From >= place.Target)
            {
                Claim(turn, quest.Rewards);
                _once.Add(quest.Key);
                (place.Quest, place.Free) = (null, turn.Now + place.Kind.Rests);
            }
            else if (turn.Now - place.Since > place.Kind.Stays)
            {
                (place.Quest, place.Free) = (null, turn.Now);
            }
        }

        if (place.Quest is null && place.Free <= turn.Now && NextFor(turn, place.Kind) is { } next)
        {
            var reached = Progress(turn, next.Key);
            (place.Quest, place.Since, _lastOffer[next.Key]) = (next, turn.Now, turn.Now);
            (place.From, place.Target) = next.Kind is QuestKind.Goal ? (0, next.After(reached)!.Value) : (reached, turn.Worth(next.First));
        }
    }

    /// <summary>The one that wasn't offered for longest.</summary>
    private SideQuest? NextFor(Turn turn, QuestPlaces kind) => turn.Economy.Quests.Side.Values
        .Where(quest => (quest.Kind is QuestKind.Work) == (kind.Kind is QuestKind.Work))
        .Where(quest => quest.From <= turn.Player.City.HighestLevel(E_EmpireBuildingType.headquarter) && IsThere(turn, quest.Needs))
        .Where(quest => _places.TrueForAll(place => place.Quest != quest))
        .Where(quest => quest.Kind is not QuestKind.Once || !_once.Contains(quest.Key))
        .Where(quest => quest.Kind is not QuestKind.Goal || quest.After(Progress(turn, quest.Key)) is not null)
        .OrderBy(quest => _lastOffer.GetValueOrDefault(quest.Key))
        .FirstOrDefault();

    private static bool IsThere(Turn turn, string needs) => needs.Split(':') switch
    {
        [""] or ["clan"] => true,
        ["las_vegas", var area] => turn.Player.Journey.Areas >= int.Parse(area),
        [var building, var level] => turn.Player.City.HighestLevel(Enum.Parse<E_EmpireBuildingType>(building)) >= int.Parse(level),
        _ => turn.Player.Knowledge.Has(Enum.Parse<E_ResearchType>(needs)),
    };

    private static int Counted(Turn turn, E_QuestKey quest) =>
        DoneOnTheWay.Contains(quest) ? 1 : turn.Player.Deeds[$"{quest}"];

    /// <summary>How things stand, or how often it was done.</summary>
    private int Progress(Turn turn, E_QuestKey quest)
    {
        const string Level = "_level";
        var (name, player) = ($"{quest}", turn.Player);
        return quest switch
        {
            las_vegas or campaign_boss => player.Journey.Areas,
            vip_level => player.Account.VipLevel,
            gain_respect => turn.RespectFor(player),
            weapon_collect => player.Gang.Weapons.Count,
            pvp_auto_battle => player.Account.VipLevel >= 4 ? 1 : 0,

            // This world has nobody to help, and no slot machine.
            slot_machine or assembly_request or helpful => 4 * ((int)Life.Days + 1),
            _ when Enum.TryParse<E_EmpireBuildingType>(name, out var type) => player.City.HighestLevel(type),
            _ when name.StartsWith(Build) => player.City.Buildings.Count(building => building.Level > 0 && name == Build + building.Type),
            _ when name.EndsWith(Level) =>
                Life.Crimes.Levels.GetValueOrDefault(Enum.Parse<E_CrimeBuildingType>(name[..^Level.Length]), 1),
            _ => Counted(turn, quest),
        };
    }

    /// <summary>Where a side quest stands. It rests after each.</summary>
    private sealed class Place(QuestPlaces kind)
    {
        public QuestPlaces Kind => kind;
        public SideQuest? Quest { get; set; }
        public int Target { get; set; }
        public int From { get; set; }
        public DateTime Since { get; set; }
        public DateTime Free { get; set; }
    }
}
