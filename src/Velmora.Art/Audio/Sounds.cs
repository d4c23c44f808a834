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
        ["EmojiReaction"] = (Interface.EmojiReaction, Touch),
        ["PhoneShake"] = (Interface.PhoneShake, Touch),

        ["UpgradeStart"] = (Works.UpgradeStart, Effect),
        ["ExpandEmpire"] = (Works.ExpandEmpire, Effect),
        ["StartProduce"] = (Works.StartProduce, Effect),
        ["StartTraining"] = (Works.StartTraining, Effect),
        ["UpgradeHit"] = (Works.UpgradeHit, Effect),
        ["UpgradeJingle"] = (Works.UpgradeJingle, Effect),

        ["CashCollect"] = (Rewards.CashCollect, Effect),
        ["GoldCollect"] = (Rewards.GoldCollect, Effect),
        ["WeedCollect"] = (Rewards.WeedCollect, Effect),
        ["ConcreteCollect"] = (Rewards.ConcreteCollect, Effect),
        ["SteelCollect"] = (Rewards.SteelCollect, Effect),
        ["ItemCollect"] = (Rewards.ItemCollect, Effect),
        ["SpendGold"] = (Rewards.SpendGold, Effect),
        ["UpgradeComplete"] = (Rewards.UpgradeComplete, Effect),
        ["MissionComplete"] = (Rewards.MissionComplete, Effect),
        ["CrimeSuccess"] = (Rewards.CrimeSuccess, Effect),
        ["ItemDropNormal"] = (Rewards.ItemDropNormal, Effect),
        ["ItemDropEpic"] = (Rewards.ItemDropEpic, Effect),
        ["ItemDropLegendary"] = (Rewards.ItemDropLegendary, Effect),
        ["RevealCommon"] = (Rewards.RevealCommon, Effect),
        ["RevealEpic"] = (Rewards.RevealEpic, Effect),
        ["RevealLegendary"] = (Rewards.RevealLegendary, Effect),
        ["VipLevelUp"] = (Rewards.VipLevelUp, Effect),

        ["PvpCountdownNumbers"] = (Battle.PvpCountdownNumbers, Effect),
        ["PvpCountdownAction"] = (Battle.PvpCountdownAction, Effect),
        ["PvpGunfireLoop"] = (Battle.PvpGunfireLoop, Bed),
        ["PvpCriticalHit"] = (Battle.PvpCriticalHit, Effect),
        ["PvpBossSwitch"] = (Battle.PvpBossSwitch, Effect),
        ["PvpHideWeapons"] = (Battle.PvpHideWeapons, Effect),
        ["PvpBossDead"] = (Battle.PvpBossDead, Effect),
        ["PvpWon"] = (Battle.PvpWon, Effect),
        ["PvpLost"] = (Battle.PvpLost, Effect),
        ["PvpPromote"] = (Battle.PvpPromote, Effect),
        ["PvpRelegate"] = (Battle.PvpRelegate, Effect),

        ["PvpUseBooster_1"] = (Boosters.FirstThrow, Effect),
        ["PvpUseBooster_2"] = (Boosters.SecondThrow, Effect),
        ["PvpUseBooster_3"] = (Boosters.ThirdThrow, Effect),
        ["PvpBooster_Grenade"] = (Boosters.Grenade, Effect),
        ["PvpBooster_HeGrenade"] = (Boosters.HeavyGrenade, Effect),
        ["PvpBooster_HandmadeBomb"] = (Boosters.HandmadeBomb, Effect),
        ["PvpBooster_BigExplosion"] = (Boosters.BigExplosion, Effect),
        ["PvpBooster_Explosivebelt"] = (Boosters.ExplosiveBelt, Effect),
        ["PvpBooster_Flashbang"] = (Boosters.Flashbang, Effect),
        ["PvpBooster_EnergyDrink"] = (Boosters.EnergyDrink, Effect),
        ["PvpBooster_SingleRecover"] = (Boosters.SingleRecover, Effect),
        ["PvpBooster_RecoveryDrinks"] = (Boosters.RecoveryDrinks, Effect),
        ["PvpBooster_ReviveKit"] = (Boosters.ReviveKit, Effect),
        ["PvpBooster_TeamReviveKit"] = (Boosters.TeamReviveKit, Effect),

        ["SlotMachine_Select"] = (Casino.SlotMachine_Select, Touch),
        ["SlotMachine_AddCredit"] = (Casino.SlotMachine_AddCredit, Touch),
        ["SlotMachine_RemoveCredit"] = (Casino.SlotMachine_RemoveCredit, Touch),
        ["SlotMachine_Negative"] = (Casino.SlotMachine_Negative, Touch),
        ["SlotMachine_StartButton"] = (Casino.SlotMachine_StartButton, Effect),
        ["SlotMachine_SpinLoopStart"] = (Casino.SlotMachine_SpinLoopStart, Bed),
        ["SlotMachine_SpinLoop"] = (Casino.SlotMachine_SpinLoop, Bed),
        ["SlotMachine_LandFirst"] = (Casino.SlotMachine_LandFirst, Effect),
        ["SlotMachine_LandSecond"] = (Casino.SlotMachine_LandSecond, Effect),
        ["SlotMachine_LandThird"] = (Casino.SlotMachine_LandThird, Effect),
        ["Casino_Win"] = (Casino.Casino_Win, Effect),
        ["GoldMachineTick"] = (Casino.GoldMachineTick, Touch),
        ["GoldMachineLeverPull"] = (Casino.GoldMachineLeverPull, Effect),

        ["HelicopterPropeller"] = (Recipes.Places.HelicopterPropeller, Bed),
        ["EmpireAmbience"] = (Recipes.Places.EmpireAmbience, Air),
        ["BossRevealAmbience"] = (Recipes.Places.BossRevealAmbience, Song),
        ["PvpAmbience"] = (Music.PvpAmbience, Song),
        ["EmpireBackground"] = (Music.EmpireBackground, Song),
        ["CrimesBackground"] = (Music.CrimesBackground, Song),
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
