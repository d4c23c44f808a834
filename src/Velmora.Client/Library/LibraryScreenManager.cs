namespace Velmora.Managers;

/// <summary>The player's reading circle: who finds books for him, how many, and when the next ones come.</summary>
public sealed partial class LibraryScreenManager : BaseScreenManager
{
    private readonly Label booksLabel, timerLabel;
    private readonly Button skipButton;
    private readonly RequestLoader loaderObject;
    private readonly Node hierarchyTree;
    private readonly LibraryGangsterItemManager ownGangsterItem;
    private readonly LibraryGangsterItemManager[] gangsterItems;

    private static BaseBuilding? Library => BuilderSystem.Instance.GetBuilding(E_EmpireBuildingType.library);

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.onFriendsBuildingsReceived, UpdateScreenData);
        WhileEnabled(GameManager.OnTimersUpdate, UpdateTimer);
    }

    protected override void OnShown()
    {
        hierarchyTree.IsActive = false;
        loaderObject.Start();
        UpdateTimer();
    }

    protected override void OnCovered() { }

    /// <summary>Somebody may have begun to work there.</summary>
    protected override void OnReturned()
    {
        loaderObject.Start();
        UpdateTimer();
    }

    private void UpdateTimer()
    {
        if (!isScreenOpen || Library is not { } library)
        {
            return;
        }

        var left = library.ProduceTime;
        booksLabel.Text = LocalizationManager.GetMarkedValue("library_books_a_day", ("{amount}", library.dailyBooks));
        timerLabel.Text = left < 1
            ? LocalizationManager.GetKeyValue("library_books_ready")
            : $"{LocalizationManager.GetKeyValue("next_books_in")}  {LocalizationManager.Marked(Notation.ShortDate(left))}";
        skipButton.IsInteractable = left > 0 && !library.IsBusy;
        skipButton.Price = left > 0 ? ResourcesData.FinishCost(left) : null;
    }

    private void UpdateScreenData()
    {
        hierarchyTree.IsActive = true;
        var (player, workers) = (SharedData.playerData.selfPlayerData, SharedData.friends.FriendsBuilding);
        ownGangsterItem.SetData(
            E_LibraryItemStatus.assigned,
            new RecruitedFriend
            {
                username = SharedData.username,
                avatar = player.avatar,
                background = player.background,
                avatar_frame = ProfileUIFrameViewManager.HasGoldenFrame(player.vip),
            },
            LocalizationManager.GetKeyValue("library_own_place"));
        foreach (var (i, item) in gangsterItems.Index())
        {
            Show(item, WorkerAt(i + 1), Workplaces.Above(i + 1) is { } above && WorkerAt(above) is null);
        }

        RecruitedFriend? WorkerAt(int p_position) => workers.Find(worker => worker.position == p_position);
    }

    private static void Show(LibraryGangsterItemManager p_item, RecruitedFriend? p_worker, bool p_isLocked) => p_item.SetData(
        p_worker is not null ? E_LibraryItemStatus.assigned : p_isLocked ? E_LibraryItemStatus.locked : E_LibraryItemStatus.notAssigned,
        p_worker,
        LocalizationManager.GetKeyValue(
            p_worker is not null ? "library_finds_a_book" : p_isLocked ? "fill_previous_position_first" : "assign_a_gangster"));

    private void ItemClicked(int p_position)
    {
        switch (gangsterItems[p_position - 1].CurrentItemStatus)
        {
            case E_LibraryItemStatus.assigned:
                PlayerProfileScreenManager.Open(SharedData.friends.FriendsBuilding.First(worker => worker.position == p_position).username);
                break;
            case E_LibraryItemStatus.notAssigned:
                AssignGangsterScreenManager.Open(p_position);
                break;
        }
    }

    private void SkipTimePressed()
    {
        if (Library is { } library && SharedData.resourcesData.SpendGold(ResourcesData.FinishCost(library.ProduceTime)))
        {
            library.ProduceInstant();
            ScreensManager.Instance.CloseCurrentScreen();
            BuilderSystem.Deselect();
        }
    }
}
