namespace Velmora.Managers;

/// <summary>Both teams of the fight that the player is in or prepares, and how it stands.</summary>
public sealed partial class BattleDataManager
{
    /// <summary>The tutorial's last step in a fight.</summary>
    private const int LAST_LESSON = 31;

    /// <summary>Who fights once the server has answered, whomever the player has chosen meanwhile.</summary>
    private (List<BossWeaponPairData> Team, List<TeamOverviewBooster> Boosters)? sent;

    /// <summary>The player's five. It may have gaps while it is being put together.</summary>
    public List<BossWeaponPairData> team = [];

    /// <summary>What the player takes along.</summary>
    public List<TeamOverviewBooster> boosters = [];

    /// <summary>Five, or one in a tank.</summary>
    public List<BossWeaponPairData> opponentTeam = [];
    public List<TeamOverviewBooster> opponentBoosters = [];

    /// <summary>How many the computer may still throw in the campaign.</summary>
    public int boostersLeftToUseForOpponentsAI;

    /// <summary>The server's; empty if it hasn't said one yet.</summary>
    public string battleId = "";
    public int battleDuration;
    public E_BattleType battleType;

    /// <summary>Since the last shot could fall, without interruptions.</summary>
    public double secondsFought;

    // Where in the campaign it is, and how quick the computer is there.
    public int battleArea;
    public int battleStage;
    public int aiLevel;

    public E_ResumeBattleStatus ResumeStatus { get; private set; }

    public bool BattleFinished { get; private set; }
    public E_BattleResult LastBattleResult { get; private set; } = E_BattleResult.none;

    /// <summary>How many attacks on others the player has made.</summary>
    public int PvpBattles { get; private set; }

    /// <summary>The area and the stage, in the player's language.</summary>
    public string PlaceName => battleType is E_BattleType.campaignBoss
        ? LocalizationManager.GetKeyValue("area_info_boss_stage", ("{num}", battleArea))
        : LocalizationManager.GetKeyValue("area_info_stage", ("{area_number}", battleArea), ("{stage_number}", battleStage));

    /// <summary>What the server was asked last to begin a fight, with the team of that moment.</summary>
    public WssRequest? Attack { private get; set => (field, sent) = (value, (team, boosters)); }

    public bool IsAttacking => Attack is { IsOver: false };

    public bool IsDuel => battleType is E_BattleType.pvp;

    /// <summary>One of the two fights in which newcomers are shown how.</summary>
    public bool IsLesson => TutorialManager.mainTutorialCurrentStep is >= 0 and <= LAST_LESSON && battleType is E_BattleType.campaignStage;

    public int TeamCorvanePower => team.Sum(pair => pair.CorvanePower);
}
