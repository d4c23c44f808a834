using Velmora.Empire;

namespace Velmora.Managers;

/// <summary>What a farm or factory shall make, and how far it is with it.</summary>
public sealed partial class EmpireBuildingProduceScreenManager : BaseScreenManager
{
    private readonly Label title;
    private readonly ProduceItemManager[] produceInfoItemList;

    private BaseBuilding? building;

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, ShowProgress);

    protected override void OnShown()
    {
        building = BuilderSystem.CurrentBuildingSelected;
        if (building is null)
        {
            return;
        }

        title.Text = Text("produce_screen_title");
        var tiers = ProduceTiers.Of(building.buildingType);
        for (var i = 0; i < produceInfoItemList.Length; i++)
        {
            var minutes = tiers[i];
            produceInfoItemList[i].Show(
                GameLocalDatabase.GetItemSprite(building.ResourceItem),
                Notation.MinutesLongDate(minutes),
                building.Bonus(building.CurrentLevel.Produce(minutes)),
                Text("produce_button"),
                () => Produce(minutes));
        }

        ShowProgress();
    }

    private string Text(string p_key) => LocalizationManager.GetKeyValue($"{building!.buildingType}_{p_key}");

    private void Produce(int p_minutes)
    {
        AudioManager.PlaySound("StartProduce");
        GameManager.API.BuildingProduce(building!, p_minutes);
        Leave();
    }

    private void Cancel()
    {
        GameManager.API.BuildingProduceCancel(building!);
        Leave();
    }

    private void FinishNow()
    {
        if (BuilderSystem.PayOrShop(TimeSkip.GoldCost(building!.ProduceTime)))
        {
            GameManager.API.BuildingProduceInstant(building);
            Leave();
        }
    }

    private static void Leave()
    {
        ScreensManager.Instance.CloseCurrentScreen();
        BuilderSystem.OnBuildingDeselected.Raise();
    }

    /// <summary>While something is made, the others can't be chosen.</summary>
    private void ShowProgress()
    {
        if (!isScreenOpen || building is null or { IsDestroyed: true })
        {
            return;
        }

        foreach (var (minutes, item) in ProduceTiers.Of(building.buildingType).Zip(produceInfoItemList))
        {
            item.ShowProgress(
                building.IsProducing ? minutes == building.produceType : null, building.ProduceTime, Cancel, FinishNow);
        }
    }
}
