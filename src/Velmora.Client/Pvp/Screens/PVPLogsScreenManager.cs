namespace Velmora.Managers;

/// <summary>What has happened between the player and the others lately. Whoever was attacked can strike back.</summary>
public sealed class PVPLogsScreenManager : BaseScreenManager
{
    private readonly Node loadingDataBlocker, emptyMessage;
    private readonly LogList scroller;

    private WssRequest? logs, team, opponent;

    public PVPLogsScreenManager()
        : base(E_ScreenType.BehindUI) => screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                scroller = new LogList { Left = 30, Right = 30, Top = 110, Bottom = 30, Revenge = RevengeAction },
                emptyMessage = new EmptyListHint("pvp_logs_empty", "duel"),
                loadingDataBlocker = new Loader(),
                new TitleRibbon("pvp_logs_title"),
                new CloseButton(),
            ],
        };

    private static SO_PVPInfo Info => SharedData.pvpInfo;

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.onPVPLogsReceived, DisplayLogs);
        WhileAlive(GameAPI.onPVPTeamAutoselectReceived, TeamAutoSelectedReceived);
        WhileAlive(GameAPI.onPVPOpponentReceived, PVPOpponentReceived);
    }

    protected override void OnShown()
    {
        // What is new lies at the top.
        scroller.Reload();
        LookIn();
    }

    protected override void OnReturned() => LookIn();

    private void LookIn()
    {
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.pvp_logs);
        (loadingDataBlocker.IsActive, scroller.IsActive, emptyMessage.IsActive) = (true, false, false);
        Info.RevengeId = "";
        logs = GameManager.API.PVPLogs();

        // Only with it is known whether there is anybody to strike back with.
        GameManager.API.PVPTeamInventory();
    }

    private void DisplayLogs()
    {
        if (isScreenOpen && logs is not null)
        {
            (logs, loadingDataBlocker.IsActive) = (null, false);
            (scroller.IsActive, emptyMessage.IsActive) = (Info.PVPLogs.Count > 0, Info.PVPLogs.Count == 0);
            scroller.Refresh();
        }
    }

    private WssRequest? RevengeAction(string p_revengeId) =>
        SharedData.battleData.AsksAboutLeftFight(() => Avenge(p_revengeId)) ? null : Avenge(p_revengeId);

    /// <summary>With the best team that there is.</summary>
    private WssRequest? Avenge(string p_revengeId)
    {
        if (team is not null || opponent is not null)
        {
            return null;
        }

        SharedData.battleData.PrepareForDuel();
        team = SharedData.battleData.PVPTeamAutoSelect();
        Info.RevengeId = team is null ? "" : p_revengeId;
        return team;
    }

    private void TeamAutoSelectedReceived()
    {
        if (team is null)
        {
            return;
        }

        team = null;
        opponent = isScreenOpen ? SO_PVPInfo.PVPOpponent(p_revenge_id: Info.RevengeId) : null;
        Info.RevengeId = opponent is null ? "" : Info.RevengeId;
    }

    private void PVPOpponentReceived()
    {
        if (opponent is null)
        {
            return;
        }

        opponent = null;
        if (isScreenOpen && Info.OpponentError.Length == 0)
        {
            ScreensManager.Instance.ShowScreen(E_ScreenName.PVPSearchOpponent);
        }
        else if (isScreenOpen)
        {
            Info.RevengeId = "";
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPNoNewOpponentAvailable);
        }
    }

    private sealed class LogList : CellList
    {
        public required Func<string, WssRequest?> Revenge { get; init; }

        protected override int GetNumberOfCells() => Info.PVPLogs.Count;

        protected override double GetCellViewSize(int p_row) => 300;

        protected override Node GetCellView(int p_row)
        {
            var (cell, log) = (GetCell<PVPLogItemCellView>(), Info.PVPLogs[p_row]);
            cell.SetData(log, () => OpenOpponentProfile(log.username), () => Revenge(log.pvp_id));
            return cell;
        }

        private static void OpenOpponentProfile(string p_username)
        {
            SharedData.playerData.currentProfileRequested = p_username;
            ScreensManager.Instance.ShowScreen(E_ScreenName.PlayerProfile);
        }
    }
}
