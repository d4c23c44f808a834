using System.Collections.Concurrent;
using Velmora.Art.Audio.Recipes;

namespace Velmora.Art.Audio;

/// <summary>
/// Every sound of the game by name. Get makes it once and keeps it; it may be called from any thread.
/// </summary>
public static class Sounds
{
    private const double Touch = -17, Effect = -14, Bed = -17, Song = -22, Air = -28;

    private static readonly Dictionary<string, (Func<Rng, Mix> Recipe, double Loudness)> all = new()
    {
        ["ButtonTap"] = (Interface.ButtonTap, Touch),
        ["OpenDialogue"] = (Interface.OpenDialogue, Touch),
        ["CloseDialogue"] = (Interface.CloseDialogue, Touch),
        ["BottomMenuSwitch"] = (Interface.BottomMenuSwitch, Touch),
        ["TapOnBuilding"] = (Interface.TapOnBuilding, Touch),
        ["GridMove"] = (Interface.GridMove, Touch),

        ["CashCollect"] = (Rewards.CashCollect, Effect),
        ["GoldCollect"] = (Rewards.GoldCollect, Effect),
        ["WeedCollect"] = (Rewards.WeedCollect, Effect),
        ["ConcreteCollect"] = (Rewards.ConcreteCollect, Effect),
        ["SteelCollect"] = (Rewards.SteelCollect, Effect),
        ["ItemCollect"] = (Rewards.ItemCollect, Effect),
        ["SpendGold"] = (Rewards.SpendGold, Effect),
        ["UpgradeComplete"] = (Rewards.UpgradeComplete, Effect),
        ["MissionComplete"] = (Rewards.MissionComplete, Effect),
        ["RevealCommon"] = (Rewards.RevealCommon, Effect),
        ["RevealEpic"] = (Rewards.RevealEpic, Effect),
        ["RevealLegendary"] = (Rewards.RevealLegendary, Effect),
        ["VipLevelUp"] = (Rewards.VipLevelUp, Effect),

        ["PvpCountdownNumbers"] = (Battle.PvpCountdownNumbers, Effect),
        ["PvpCountdownAction"] = (Battle.PvpCountdownAction, Effect),
        ["PvpGunfireLoop"] = (Battle.PvpGunfireLoop, Bed),
        ["PvpCriticalHit"] = (Battle.PvpCriticalHit, Effect),
        ["PvpGrenade"] = (Battle.PvpGrenade, Effect),
        ["PvpBossDead"] = (Battle.PvpBossDead, Effect),
        ["PvpWon"] = (Battle.PvpWon, Effect),
        ["PvpLost"] = (Battle.PvpLost, Effect),

        ["SlotMachine_SpinLoop"] = (Casino.SlotMachine_SpinLoop, Bed),
        ["SlotMachine_LandFirst"] = (Casino.SlotMachine_LandFirst, Effect),
        ["Casino_Win"] = (Casino.Casino_Win, Effect),
        ["GoldMachineTick"] = (Casino.GoldMachineTick, Touch),
        ["GoldMachineLeverPull"] = (Casino.GoldMachineLeverPull, Effect),

        ["HelicopterPropeller"] = (Recipes.Places.HelicopterPropeller, Bed),
        ["EmpireAmbience"] = (Recipes.Places.EmpireAmbience, Air),
        ["EmpireBackground"] = (Music.EmpireBackground, Song),
        ["CasinoBackground"] = (Music.CasinoBackground, Song),
    };

    private static readonly ConcurrentDictionary<string, Lazy<Clip>> kept = new();

    public static IReadOnlyCollection<string> Names => all.Keys;

    /// <summary>Whether Get gives it at once.</summary>
    public static bool IsMade(string name) => kept.TryGetValue(name, out var clip) && clip.IsValueCreated;

    public static Clip Get(string name) => kept.GetOrAdd(name, n => new Lazy<Clip>(() => Make(n))).Value;

    /// <summary>The same recipe with another variant is the same sound played again, not the same recording.</summary>
    public static Clip Make(string name, int variant = 0)
    {
        uint seed = (uint)variant * 7919;
        foreach (char c in name)
        {
            seed = (seed ^ c) * 16777619;
        }

        var (recipe, loudness) = all[name];
        return Clip.From(recipe(new Rng(seed)), loudness);
    }
}
