namespace Velmora.Managers;

/// <summary>
/// Lets time pass for the fight and shows what happens in it. The fight never waits for what is shown here, and nothing that is
/// shown changes the fight. With <see cref="Node.Pace"/> all of it stands still or goes faster.
/// </summary>
public sealed partial class BattleArena : Node, IHorizontalSwipeable
{
    private const double SAVE_SECONDS = 5;

    /// <summary>A tap while somebody changes places is carried out right after.</summary>
    private const double PATIENCE = 1;

    /// <summary>As long as they are new to it, nobody strikes back at players who attack others.</summary>
    private const int BATTLES_TO_LEARN = 10;

    private readonly Battle battle;
    private readonly SwitchButtons switches;
    private readonly BattlePlayerAI playerAI;
    private readonly Action? opponentAI;
    private readonly RoutineHandle opening = new();

    private double timeToFight;
    private double sinceSave;
    private Func<bool>? wish;
    private double patience;
    private bool isOpen;
    private BattlePlaces places = null!;
    private double arrowsAway, boostersAway;

    /// <summary>When it is decided.</summary>
    public required Action<Battle> Finished { get; init; }

    public Action? OpponentTapped
    {
        set => opponentPlate.Tapped = value;
    }

    private static BattleDataManager Data => SharedData.battleData;

    public bool IsPaused
    {
        get => Pace == 0;
        set
        {
            Pace = value ? 0 : 1;
            PlayGunfire(!value && battle.IsOpen);
        }
    }

    /// <summary>Too much time has passed.</summary>
    public void AutoLoseSituation() => battle.Lose();

    public void Save()
    {
        Data.boostersLeftToUseForOpponentsAI = battle.Opponent.BoostersLeft ?? 0;
        Data.AutoSave();
    }

    /// <summary>After an interruption. Who was away for long gets a countdown.</summary>
    public void GoOn()
    {
        IsPaused = false;
        if (isOpen && !battle.IsOver)
        {
            Run(C_GoOn(), opening, IfRunning.Replace);
        }
    }

    /// <summary>A swipe moves the cards along.</summary>
    public void SlideShowreel(int p_direction)
    {
        if (isOpen)
        {
            PressArrow(p_left: p_direction == 0);
        }
    }

    protected override void OnCreated() => WhileAlive(Stage.MarginChanged, Fit);

    protected override void OnStarted()
    {
        Fit();
        Run(C_Open(), opening, IfRunning.Replace);
    }

    protected override void OnDestroyed() => PlayGunfire(false);

    protected override void OnFrame()
    {
        Data.secondsFought += isOpen ? Delta : 0;
        for (timeToFight += isOpen ? Delta : 0; isOpen && timeToFight >= Battle.STEP; timeToFight -= Battle.STEP)
        {
            Step();
        }

        ShowButtons();
    }

    private static Action? MindOfOpponent(Battle p_battle, Random p_chance) => Data.battleType switch
    {
        E_BattleType.campaignBoss => new BossTankManager(p_battle, Data.battleArea, p_chance).Step,
        E_BattleType.campaignStage when Data.IsLesson => new Retaliation(p_battle).Step,
        E_BattleType.campaignStage when Data.aiLevel < 1 => null,
        E_BattleType.pvp when Data.PvpBattles < BATTLES_TO_LEARN => null,
        _ => new BattleOpponentAI(
            p_battle,
            E_BattleFighter.Opponent,
            Data.IsDuel ? BattleOpponentAI.ReactionOf(SharedData.pvpInfo.League) : BattleOpponentAI.ReactionOf(Data.aiLevel),
            p_chance).Step,
    };

    /// <summary>Everybody acts first: so what they do is shown as an event before anyone sees its result.</summary>
    private void Step()
    {
        patience -= Battle.STEP;
        wish = wish is null || wish() || patience <= 0 ? null : wish;
        switches.PassTime();
        opponentAI?.Invoke();
        if (autobattle.IsOn)
        {
            playerAI.Step();
        }

        foreach (var happened in battle.Step())
        {
            Show(happened);
            sinceSave = happened is BattleEvent.CriticalHit ? sinceSave : SAVE_SECONDS;
        }

        if ((sinceSave += Battle.STEP) >= SAVE_SECONDS && !battle.IsOver)
        {
            sinceSave = 0;
            Save();
        }
    }

    private void PressArrow(bool p_left)
    {
        if (autobattle.IsOn)
        {
            floatingText.ShowFloatingText(
                LocalizationManager.GetKeyValue("auto_battle_mode_is_active_disable_to_take_control"), p_showPosition: boostersPanel);
        }
        else if (switches.RestOf(p_left) == 0)
        {
            Wish(() => switches.Press(p_left));
        }
    }

    private void Wish(Func<bool> p_action) => (wish, patience) = (p_action, PATIENCE);
}
