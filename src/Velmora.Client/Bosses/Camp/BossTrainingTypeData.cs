namespace Velmora.Data;

/// <summary>A training that the camp offers. Each brings one boss.</summary>
public sealed class BossTrainingTypeData(JSONNode p_recipe) : BenchRecipe(p_recipe, "training_time", "training_materials")
{
    private readonly int trainingCampLvlRequirement = p_recipe["unlock_requirements"]["boss_training_camp"];

    public override string Title => LocalizationManager.GetKeyValue($"boss_training_type_{name}");

    public override string Description => LocalizationManager.GetMarkedValue($"boss_training_type_desc_{name}");

    public override Look Picture => Pictures.Icon(name switch
    {
        "common" => "meat",
        "uncommon" => "boxing_gloves",
        "low_cost" or "extra_low_cost" => "cash",
        "fast" or "extra_fast" => "timer",
        "advanced" or "guaranteed_rare" => "kettlebell",
        "legendary" => "target",
        "elite" => "proteins",
        _ => "dumbbell",
    });

    /// <summary>Some bring bosses of one colour only.</summary>
    public override Tone Tone => name.Split('_')[0] switch
    {
        "red" => Tone.Red,
        "blue" => Tone.Blue,
        "green" => Tone.Green,
        "legendary" => Tone.Gold,
        _ => Tone.Violet,
    };

    public override IReadOnlyList<(string Text, bool IsMet)> Requirements =>
    [
        (LocalizationManager.GetKeyValue("boss_training_camp_level_required", ("{building_level}", trainingCampLvlRequirement)),
            BuilderSystem.Instance.GetHighestLevel(E_EmpireBuildingType.boss_training_camp) >= trainingCampLvlRequirement),
    ];
}
