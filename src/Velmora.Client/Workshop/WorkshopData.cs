namespace Velmora.Data;

/// <summary>The recipes of the workshop. What is being made, the building itself knows.</summary>
public sealed class WorkshopData
{
    /// <summary>Other recipes, or something else on the workbench.</summary>
    public static readonly Signal OnWorkshopUpdated = new();

    public readonly List<WorkshopItemData> workshopItemDataList = [];

    public static BaseBuilding? Building => BuilderSystem.Instance.GetBuilding(E_EmpireBuildingType.workshop);

    /// <summary>What is being made, or waits to be collected.</summary>
    public WorkshopItemData? Produced => Building is { ProduceTime: >= 0 } building
        ? workshopItemDataList.Find(recipe => recipe.itemType == building.produceItem)
        : null;

    public string ProducedName => Produced?.ItemName ?? "";

    /// <summary>The pieces that aren't done yet.</summary>
    public int PiecesLeft => Produced is { craftingTime: > 0 } recipe
        ? (int)Math.Ceiling(Building!.ProduceTime / (double)recipe.craftingTime)
        : 0;

    public bool CanProduceAnything => workshopItemDataList.Exists(recipe => recipe is { IsUnlocked: true, PayablePieces: > 0 });

    public void SetWorkshopData(JSONNode p_reply)
    {
        workshopItemDataList.Clear();
        workshopItemDataList.AddRange(p_reply["items"].Select(recipe => new WorkshopItemData(recipe)));
        foreach (var material in p_reply["items"].SelectMany(recipe => recipe["production_materials"]))
        {
            SharedData.resourcesData.SetConsumablesValue(
                WireWords.Read<E_ItemType>($"item_{material["item"]}"), material["available"]);
        }

        SetProduction(p_reply);
    }

    public static void SetProduction(JSONNode p_reply)
    {
        Building?.Read(p_reply);
        OnWorkshopUpdated.Raise();
    }
}
