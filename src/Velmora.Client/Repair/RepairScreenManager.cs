namespace Velmora.Managers;

/// <summary>
/// Where bosses are healed or weapons repaired: the queue, and those who wait for a place in it. It counts along with the
/// server, so one sees how it goes.
/// </summary>
public sealed partial class RepairScreenManager : BaseScreenManager
{
    private const double FILL_SECONDS = 0.3;
    private const double ROLL_OUT_SECONDS = 0.2;

    /// <summary>So often that numbers roll.</summary>
    private const double COUNTING_SECONDS = 0.1;

    private const double HINT_TOP = 196;
    private const double HINT_TOP_IF_WIDE = 1220;

    private readonly TitleRibbon screenTitleLabel;
    private readonly RequestLoader loader;
    private readonly Node contentGroup, ward, waitRoom, emptyQueueObject, emptyWaitRoomObject, screenBlocker;
    private readonly Label nowRepairingLabel, screenSubTitleLabel, repairSpeedLabel, repairLeftLabel, repairRemainingLabel, waitRoomTitleLabel;
    private readonly Label emptyQueueLabel, emptyWaitRoomLabel;
    private readonly RepairQueueScroller repairQueueScroller;
    private readonly RepairWaitRoomScroller repairWaitRoomScroller;
    private readonly Button useItemButton, repairNowButton;
    private readonly RoutineHandle animation = new();

    private bool isKnown;

    /// <summary>Those of the building that the player has opened.</summary>
    internal RepairRooms Rooms { get; private set; } = SharedData.repairBuildingData.RoomsOf(E_EmpireBuildingType.hospital);

    /// <summary>The points of a pack go to the first one, and what is left to the next.</summary>
    internal void Restore(double p_points) => Run(C_Restore(p_points), animation, IfRunning.Replace);

    protected override void OnCreated()
    {
        WhileEnabled(RepairBuildingData.OnRepairDataUpdated, OnRepairDataUpdated);
        WhileAlive(Stage.MarginChanged, PlaceRooms);
        WhileEnabled(GameAPI.OnUserDataReceived, () => GameManager.API.RepairOverview(Rooms));
    }

    protected override void OnShown()
    {
        var building = cachedScreenName == E_ScreenName.RepairHospital
            ? E_EmpireBuildingType.hospital
            : E_EmpireBuildingType.weapon_repair_shop;
        Rooms = SharedData.repairBuildingData.RoomsOf(building);
        (isKnown, contentGroup.IsActive, screenBlocker.IsActive) = (false, false, false);
        screenTitleLabel.Text = LocalizationManager.GetKeyValue($"{building}_building_name_capital");
        nowRepairingLabel.Text = Text("now_healing", "now_repairing");
        waitRoomTitleLabel.Text = Text("hospital_wait_room_title", "weapon_wait_room_title");
        emptyQueueLabel.Text = Text("hospital_empty_queue", "weapon_empty_queue");
        emptyWaitRoomLabel.Text = Text("hospital_empty_wait_room", "weapon_empty_wait_room");
        repairNowButton.Text = Text("heal_now", "repair_now");
        PlaceRooms();
        loader.Start();
    }

    protected override void OnFrame()
    {
        if (contentGroup.IsActive && !screenBlocker.IsActive && Rooms.slots.Count > 0)
        {
            Work(Delta);
        }
    }

    protected override void OnHidden()
    {
        NotificationManager.NotificationHasBeenViewed(
            Rooms.IsHospital ? E_NotificationZoneType.hospital : E_NotificationZoneType.weapon_repair_shop);
        if (isKnown)
        {
            Rooms.UpdateSleeping();
        }
    }

    /// <summary>In a wide window they lie side by side, and who is in them is larger. There is room for the hint below the places.</summary>
    private void PlaceRooms()
    {
        var isWide = Stage.Reach.X >= FullScreen.Width;
        ward.Width = waitRoom.Width = isWide ? 1188 : 1158;
        (ward.Height, waitRoom.Top, emptyQueueObject.Top) = isWide ? (1526, 54, HINT_TOP_IF_WIDE) : (660, 714, HINT_TOP);
        repairQueueScroller.IsWide = repairWaitRoomScroller.IsWide = isWide;
    }

    private string Text(string p_hospital, string p_repairShop) =>
        LocalizationManager.GetKeyValue($"repair_screen_{(Rooms.IsHospital ? p_hospital : p_repairShop)}");

    private void OnRepairDataUpdated(RepairRooms p_rooms)
    {
        if (p_rooms == Rooms)
        {
            isKnown = true;
            UpdateRepairScreen();
        }
    }

    private void UpdateRepairScreen()
    {
        if (!isScreenOpen || screenBlocker.IsActive)
        {
            return;
        }

        contentGroup.IsActive = true;
        screenSubTitleLabel.Text = LocalizationManager.GetKeyValue(
            Rooms.IsHospital ? "repair_screen_hospital_subtitle_new" : "repair_screen_weapon_repair_subtitle_new",
            ("{current_slots}", $"{LocalizationManager.VALUE_COLOUR}{Rooms.slots.Count}"),
            ("{max_slots}", $"{Rooms.SlotsAmount}{LocalizationManager.COLOUR_END}"));
        repairSpeedLabel.Text =
            $"{Text("heal_speed", "repair_speed")}  {LocalizationManager.Marked(Notation.SpacedNumber(Rooms.DefensePerMinute))}";
        emptyQueueObject.IsActive = Rooms.slots.Count == 0 && Rooms.waitRoom.Count > 0;
        emptyWaitRoomObject.IsActive = Rooms.waitRoom.Count == 0;
        useItemButton.IsInteractable = Rooms.slots.Count > 0;
        repairNowButton.IsInteractable = Rooms.slots.Count > 0;
        repairQueueScroller.UpdateData(Rooms);
        repairWaitRoomScroller.UpdateData(Rooms);
        ShowTimeLeft();
    }

    private void ShowTimeLeft()
    {
        var isEmpty = Rooms.slots.Count == 0;
        repairLeftLabel.Text = isEmpty
            ? ""
            : Text("hospital_left_to_heal", "weapon_repair_left_to_repair")
                + $"  {LocalizationManager.Marked(Notation.SpacedNumber(Rooms.DefenseLeft))}";
        repairRemainingLabel.Text = isEmpty
            ? ""
            : Text("remaining_time_for_healing", "remaining_time_for_repairing")
                + $"  {LocalizationManager.Marked(Notation.ShortDate(Rooms.TimeLeft))}";
        repairNowButton.Price = isEmpty ? null : ResourcesData.FinishCost(Rooms.TimeLeft);
    }

    /// <summary>What the building does in so many seconds. Who is whole again leaves the queue.</summary>
    private void Work(double p_seconds)
    {
        Rooms.slots[0].recoveredDefense += Rooms.DefensePerMinute / 60.0 * p_seconds;
        if (Rooms.slots[0].MissingDefense <= 0)
        {
            Rooms.slots.RemoveAt(0);
            Tell(Text("boss_healed", "weapon_repaired"));
            UpdateRepairScreen();
        }
        else if (Stage.IsTimeFor(COUNTING_SECONDS))
        {
            repairQueueScroller.ShowProgress();
            ShowTimeLeft();
        }
    }

    private void MoveToQueue(RepairItemData p_item)
    {
        if (Rooms.slots.Count >= Rooms.SlotsAmount)
        {
            ScreensManager.Instance.ShowSimpleDialog(
                Rooms.IsHospital ? E_simpleDialogType.HospitalQueueFull : E_simpleDialogType.WeaponRepairQueueFull);
            return;
        }

        Rooms.waitRoom.Remove(p_item);
        Rooms.slots.Add(p_item);
        GameManager.API.RepairRecover(Rooms, p_item);
        UpdateRepairScreen();
    }

    private void MoveToWaitRoom(RepairItemData p_item)
    {
        Rooms.slots.Remove(p_item);
        Rooms.waitRoom.Add(p_item);
        GameManager.API.RepairCancel(Rooms, p_item);
        UpdateRepairScreen();
    }

    private WssRequest? RepairNow() => SharedData.resourcesData.CanPayGold(ResourcesData.FinishCost(Rooms.TimeLeft))
        ? GameManager.API.RepairInstantRecover(Rooms, () => Restore(double.PositiveInfinity))
        : null;

    /// <summary>
    /// One after the other fills up and leaves, until the points are used up or the player looks at something else. If there are enough
    /// for everybody, all do so together. Then the server says how it is.
    /// </summary>
    private async Routine C_Restore(double p_points)
    {
        var (rooms, isAll) = (Rooms, double.IsInfinity(p_points));
        screenBlocker.IsActive = true;
        repairQueueScroller.ScrollTo(0, seconds: 0);
        while (p_points > 0 && rooms.slots.Count > 0 && rooms == Rooms && isScreenOpen)
        {
            var treated = rooms.slots.Take(isAll ? rooms.slots.Count : 1).ToList();
            var missing = treated.Sum(item => item.MissingDefense);
            treated.ForEach(item => Fill(item, Math.Min(p_points, item.MissingDefense)));
            await Wait.Seconds(FILL_SECONDS);
            if (p_points < missing)
            {
                break;
            }

            p_points -= missing;
            foreach (var (_, cell) in repairQueueScroller.Cells.Where(cell => cell.Row < treated.Count))
            {
                ((RepairQueueItemCellView)cell).RollOut(ROLL_OUT_SECONDS);
            }

            await Wait.Seconds(ROLL_OUT_SECONDS);
            rooms.slots.RemoveAll(treated.Contains);
            repairQueueScroller.UpdateData(Rooms);
            Tell(isAll ? Text("hospital_repair_completed", "weapon_repair_completed") : Text("boss_healed", "weapon_repaired"));
        }

        screenBlocker.IsActive = false;
        GameManager.API.RepairOverview(rooms);
    }

    private void Fill(RepairItemData p_item, double p_points)
    {
        var start = p_item.recoveredDefense;
        Animate(start, start + p_points, FILL_SECONDS, defense =>
        {
            p_item.recoveredDefense = defense;
            repairQueueScroller.ShowProgress();
        });
    }

    /// <summary>Whoever has gone on to something else isn't interrupted.</summary>
    private void Tell(string p_text)
    {
        if (ScreensManager.Instance.CurrentScreen == this)
        {
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(p_text, Pictures.Icon(Rooms.IsHospital ? "heart" : "gear"));
        }
    }
}
