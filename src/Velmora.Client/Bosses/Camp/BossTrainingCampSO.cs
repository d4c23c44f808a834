namespace Velmora.Data;

/// <summary>The trainings of the camp.</summary>
public sealed class BossTrainingCampSO() : BenchData(E_EmpireBuildingType.boss_training_camp, "boss_training_camp")
{
    /// <summary>How many boss coins its safe can hold; 0 without a camp.</summary>
    public static int CoinCapacity =>
        BuilderSystem.Instance?.GetBuilding(E_EmpireBuildingType.boss_training_camp)?.CurrentLevel.BossCoinCapacity ?? 0;

    public override E_ScreenName ProduceScreen => E_ScreenName.BossSingleTraining;

    public override string BeginKey => "boss_training_begin";

    public override string BeginSound => "StartTraining";

    public override E_simpleDialogType CancelQuestion => E_simpleDialogType.BossTrainingCancelTraining;

    public override E_simpleDialogType MissingMaterials => E_simpleDialogType.BossTrainingNotEnoughMaterial;

    public override bool HasRoom(int p_pieces) => BossMansion.HasRoom(p_pieces);

    public override void SetRecipes(JSONNode p_reply) => SetRecipes(p_reply, "training_materials");

    public override void ShowRewards(IReadOnlyList<SimpleItemData> p_items) =>
        ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(RewardSource.Training, p_items);

    protected override BenchRecipe Read(JSONNode p_recipe) => new BossTrainingTypeData(p_recipe);
}
