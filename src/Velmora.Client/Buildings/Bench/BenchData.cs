namespace Velmora.Data;

/// <summary>
/// What a building that makes things piece after piece can make: the workshop, the training camp. What is being made, the
/// building itself knows.
/// </summary>
/// <param name="p_building">Where it is.</param>
/// <param name="p_requests">What its requests begin with.</param>
public abstract class BenchData(E_EmpireBuildingType p_building, string p_requests)
{
    /// <summary>Other recipes, or something else on a bench.</summary>
    public static readonly Signal OnBenchUpdated = new();

    public readonly List<BenchRecipe> recipes = [];

    public E_EmpireBuildingType BuildingType => p_building;

    public string Requests => p_requests;

    public BaseBuilding? Building => BuilderSystem.Instance.GetBuilding(p_building);

    /// <summary>What is being made, or waits to be collected.</summary>
    public BenchRecipe? Produced => Building is { ProduceTime: >= 0 } building
        ? recipes.Find(recipe => recipe.name == building.produceItem)
        : null;

    /// <summary>The pieces that aren't done yet.</summary>
    public int PiecesLeft => Produced is { seconds: > 0 } recipe
        ? (int)Math.Ceiling(Building!.ProduceTime / (double)recipe.seconds)
        : 0;

    public bool CanProduceAnything => recipes.Exists(recipe => recipe is { IsUnlocked: true, PayablePieces: > 0 });

    /// <summary>Where the player decides how many pieces to make.</summary>
    public abstract E_ScreenName ProduceScreen { get; }

    /// <summary>Of what stands on the key that begins.</summary>
    public abstract string BeginKey { get; }

    /// <summary>What is heard when something begins.</summary>
    public virtual string BeginSound => "StartProduce";

    /// <summary>The question before a batch is given up.</summary>
    public abstract E_simpleDialogType CancelQuestion { get; }

    /// <summary>What the player hears whose materials don't suffice.</summary>
    public abstract E_simpleDialogType MissingMaterials { get; }

    /// <summary>Whether there is room for so many pieces. If not, the player is told.</summary>
    public virtual bool HasRoom(int p_pieces) => true;

    public abstract void ShowRewards(IReadOnlyList<SimpleItemData> p_items);

    public void SetRecipes(JSONNode p_reply, string p_materials)
    {
        recipes.Clear();
        recipes.AddRange(p_reply["items"].Select(Read));
        foreach (var material in p_reply["items"].SelectMany(recipe => recipe[p_materials]))
        {
            SharedData.resourcesData.SetConsumablesValue(
                WireWords.Read<E_ItemType>($"item_{material["item"]}"), material["available"]);
        }

        SetProduction(p_reply);
    }

    public void SetProduction(JSONNode p_reply)
    {
        Building?.Read(p_reply);
        OnBenchUpdated.Raise();
    }

    public abstract void SetRecipes(JSONNode p_reply);

    protected abstract BenchRecipe Read(JSONNode p_recipe);
}
