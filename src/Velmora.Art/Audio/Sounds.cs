using System.Collections.Concurrent;
using Velmora.Art.Audio.Recipes;
using Velmora.Art.Audio.Synthesis;
using Velmora.Art.Audio.Themes;

namespace Velmora.Art.Audio;

/// <summary>
/// Every sound of the game by name. Get makes it once and keeps it; it may be called from any thread.
/// </summary>
public static class Sounds
{
    /// <summary>In seconds, each of which takes 176 kB: enough for the city, the casino and most effects.</summary>
    private const double MostKept = 360;

    // Several are heard at once, and their sum has to stay below the speakers' limit.
    // Touches, and what is collected from house to house, are heard so often that each time another take comes.
    private static readonly Level Touch = new(-20, Takes: 4);
    private static readonly Level Haul = new(-17, Takes: 4);
    private static readonly Level Effect = new(-17);
    private static readonly Level Bed = new(-20);
    private static readonly Level Song = new(-25);
    private static readonly Level Air = new(-31);

    private static readonly Dictionary<string, (Func<Rng, Mix> Recipe, Level Level)> All = new()
    {
        ["ButtonTap"] = (Interface.ButtonTap, Touch),
        ["OpenDialogue"] = (Interface.OpenDialogue, Touch),
        ["CloseDialogue"] = (Interface.CloseDialogue, Touch),
        ["BottomMenuSwitch"] = (Interface.BottomMenuSwitch, Touch),
        ["TapOnBuilding"] = (Interface.TapOnBuilding, Touch),
        ["GridMove"] = (Interface.GridMove, Touch),
        ["EmojiReaction"] = (Interface.EmojiReaction, Touch),
        ["LowMumble"] = (Interface.LowMumble, Touch),
        ["HighMumble"] = (Interface.HighMumble, Touch),
        ["PhoneShake"] = (Interface.PhoneShake, Touch),

        ["UpgradeStart"] = (Works.UpgradeStart, Effect),
        ["ExpandEmpire"] = (Works.ExpandEmpire, Effect),
        ["StartProduce"] = (Works.StartProduce, Effect),
        ["StartTraining"] = (Works.StartTraining, Effect),
        ["UpgradeHit"] = (Works.UpgradeHit, Effect),
        ["UpgradeJingle"] = (Works.UpgradeJingle, Effect),

        ["CashCollect"] = (Rewards.CashCollect, Haul),
        ["GoldCollect"] = (Rewards.GoldCollect, Haul),
        ["WeedCollect"] = (Rewards.WeedCollect, Haul),
        ["ConcreteCollect"] = (Rewards.ConcreteCollect, Haul),
        ["SteelCollect"] = (Rewards.SteelCollect, Haul),
        ["ItemCollect"] = (Rewards.ItemCollect, Haul),
        ["SpendGold"] = (Rewards.SpendGold, Effect),
        ["UpgradeComplete"] = (Rewards.UpgradeComplete, Effect),
        ["MissionComplete"] = (Rewards.MissionComplete, Effect),
        ["CrimeSuccess"] = (Rewards.CrimeSuccess, Effect),
        ["CrimeFailed"] = (Rewards.CrimeFailed, Effect),
        ["WeekOver"] = (Rewards.WeekOver, Effect),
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
        ["PvpBooster_Explosivebelt"] = (Boosters.PartingGift, Effect),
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
        ["Casino_Jackpot"] = (Casino.Casino_Jackpot, Effect),
        ["GoldMachineTick"] = (Casino.GoldMachineTick, Touch),
        ["GoldMachineLeverPull"] = (Casino.GoldMachineLeverPull, Effect),

        ["HelicopterPropeller"] = (Recipes.Places.HelicopterPropeller, Bed),
        ["EmpireAmbience"] = (Recipes.Places.EmpireAmbience, Air),
        ["BossRevealAmbience"] = (Recipes.Places.BossRevealAmbience, Song),
        ["PvpAmbience"] = (BattleTheme.Record, Song),
        ["EmpireBackground"] = (CityTheme.Record, Song),
        ["CrimesBackground"] = (CrimesTheme.Record, Song),
        ["CampaignBackground"] = (CampaignTheme.Record, Song),
        ["CasinoBackground"] = (CasinoTheme.Record, Song),
    };

    private static readonly ConcurrentDictionary<string, Lazy<Recording>> Kept = new();
    private static long _asked;

    public static IReadOnlyCollection<string> Names => All.Keys;

    /// <summary>In dB, as Loudness measures it.</summary>
    public static double LoudnessOf(string name) => All[name].Level.Loudness;

    /// <summary>Whether Get gives it at once.</summary>
    public static bool IsMade(string name) => Kept.TryGetValue(name, out var recording) && recording.IsValueCreated;

    public static Clip Get(string name)
    {
        var recording = Kept.GetOrAdd(name, _ => new Lazy<Recording>(() => Record(name))).Value;
        recording.LastAsked = Interlocked.Increment(ref _asked);
        Forget();
        return recording.Next();
    }

    /// <summary>The same recipe with another variant is the same sound played again, not the same recording.</summary>
    public static Clip Make(string name, int variant = 0)
    {
        // The name counts too, or all sounds would have the same luck.
        uint seed = (uint)variant * 7919;
        foreach (char c in name)
        {
            seed = (seed ^ c) * 16777619;
        }

        using var mix = All[name].Recipe(new Rng(seed));
        return Clip.From(mix, LoudnessOf(name));
    }

    private static Recording Record(string name) =>
        new([.. Enumerable.Range(0, All[name].Level.Takes).Select(variant => Make(name, variant))]);

    /// <summary>What nobody asked for since other sounds filled the store has to go.</summary>
    private static void Forget()
    {
        double seconds = 0;
        foreach (var (name, recording) in Kept
            .Where(entry => entry.Value.IsValueCreated)
            .OrderByDescending(entry => entry.Value.Value.LastAsked))
        {
            seconds += recording.Value.Seconds;
            if (seconds > MostKept)
            {
                Kept.TryRemove(name, out _);
            }
        }
    }

    private sealed record Level(double Loudness, int Takes = 1);

    private sealed class Recording(Clip[] takes)
    {
        private int _played;

        public long LastAsked { get; set; }

        public double Seconds { get; } = takes.Sum(take => take.Seconds);

        public Clip Next() => takes[(uint)Interlocked.Increment(ref _played) % takes.Length];
    }
}
