using System.Text.Json;
using Velmora.Data;
using Velmora.Empire;
using Velmora.Managers;

namespace Velmora;

/// <summary>Starts the game on a stage of its own.</summary>
public static class Game
{
    /// <summary>The machine that the game runs on, for all that is no node.</summary>
    public static Device Device { get; private set; } = null!;

    public static Stage Open(Device device, double scale)
    {
        Device = device;
        var texts = Path.Combine(AppContext.BaseDirectory, "assets", "texts", "en.json");
        LocalizationManager.CurrentLanguageData =
            JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(texts));
        SharedData.resourcesData.ModifyCashRoll(1_250);
        SharedData.resourcesData.ModifyGoldRoll(84);
        SharedData.resourcesData.ModifyDelayedCorvanePower(24_300);
        SharedData.tempSecureRecoverEmail = "";
        var stage = new Stage(device, width: 1242, height: 2208, scale);
        stage.Scenes.Keep(new GameManager());
        stage.Scenes.Add(new EmpireSceneManager());
        stage.Scenes.Add(new MasterCanvasManager());
        GameManager.API.quests = SampleQuests();
        return stage;
    }

    private static Quests SampleQuests() => new()
    {
        main = [Quest("pvp_attack", false, ("gold", 20))],
        side =
        [
            Quest("build_fountain", false, ("cash", 500)),
            Quest("collect_cash", true, ("cash", 2_000), ("gold", 5)),
            Quest("helicopter_fly", false, ("research", 40)),
            Quest("research_lab", true, ("cash", 750)),
            Quest("jobs_complete", false, ("key", 1)),
            Quest("hospital", false, ("cash", 900)),
            Quest("weed_farm", false, ("weed", 300)),
        ],
    };

    private static Quest Quest(string p_key, bool p_completed, params (string Item, int Amount)[] p_rewards) => new()
    {
        quest_id = p_key,
        quest = p_key,
        completed = p_completed,
        rewards = [.. p_rewards.Select(reward => new Reward { item = reward.Item, amount = reward.Amount })],
    };
}
