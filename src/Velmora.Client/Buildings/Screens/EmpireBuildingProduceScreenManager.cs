namespace Velmora.Managers;

/// <summary>What a farm or factory shall make, and how far it is with it. It closes when that is done or given up.</summary>
public sealed partial class EmpireBuildingProduceScreenManager : BuildingScreenManager
{
    /// <summary>So long the buttons that give up work or pay for it rest once it has begun.</summary>
    private const double SECONDS_TO_SEE_WORK = 0.6;

    private readonly TitleRibbon title;
    private readonly ProduceItemManager[] produceInfoItemList;
    private readonly RoutineHandle looking = new();

    private int chosenMinutes;
    private bool wasProducing, isJustStarted;

    protected override void OnCreated()
    {
        WhileEnabled(GameManager.OnTimersUpdate, ShowProgress);
        WhileEnabled(BuilderSystem.OnSelectedBuildingChanged, ShowProgress);
    }

    protected override void ShowBuilding()
    {
        (wasProducing, isJustStarted) = (building.IsProducing, false);
        title.Text = Text("produce_screen_title");
        foreach (var (minutes, item) in ProduceTiers.Of(building.buildingType).Zip(produceInfoItemList))
        {
            item.Show(
                GameLocalDatabase.GetItemSprite(building.ResourceItem),
                Notation.MinutesLongDate(minutes),
                building.Bonus(building.CurrentLevel.Produce(minutes)),
                Text("produce_button"),
                () => Produce(minutes));
        }

        ShowProgress();
    }

    private string Text(string p_key) => LocalizationManager.GetKeyValue($"{building.buildingType}_{p_key}");

    private void Produce(int p_minutes)
    {
        AudioManager.PlaySound("StartProduce");
        chosenMinutes = p_minutes;
        building.Produce(p_minutes);
        Run(C_LetLook(), looking, IfRunning.Replace);
    }

    /// <summary>A tap too many mustn't give it up again, nor pay for it, however late the server answers.</summary>
    private async Routine C_LetLook()
    {
        isJustStarted = true;
        await Wait.Until(() => !building.IsBusy);
        await Wait.Seconds(SECONDS_TO_SEE_WORK);
        isJustStarted = false;
        ShowProgress();
    }

    private void FinishNow()
    {
        if (SharedData.resourcesData.SpendGold(ResourcesData.FinishCost(building.ProduceTime)))
        {
            building.ProduceInstant();
        }
    }

    private void ShowProgress()
    {
        if (!isScreenOpen || building.Alive is not { } shown)
        {
            return;
        }

        if (wasProducing && !shown.IsProducing)
        {
            ScreensManager.Instance.CloseCurrentScreen();
            BuilderSystem.Deselect();
            return;
        }

        wasProducing = shown.IsProducing;
        foreach (var (minutes, item) in ProduceTiers.Of(shown.buildingType).Zip(produceInfoItemList))
        {
            item.ShowState(StateOf(shown, minutes));
            if (shown.IsProducing && minutes == shown.produceType)
            {
                var canStop = !shown.IsBusy && !isJustStarted;
                item.ShowProgress(Text("progress_time_left"), shown.ProduceTime, minutes * 60, canStop, building.ProduceCancel, FinishNow);
            }
        }
    }

    /// <summary>While something is made, the others can't be chosen.</summary>
    private E_ProduceState StateOf(BaseBuilding p_building, int p_minutes) => p_building switch
    {
        { IsProducing: true } => p_minutes == p_building.produceType ? E_ProduceState.Running : E_ProduceState.Blocked,
        { IsBusy: true } => p_minutes == chosenMinutes ? E_ProduceState.Starting : E_ProduceState.Blocked,
        _ => E_ProduceState.Offered,
    };
}
