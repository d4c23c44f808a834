namespace Velmora.API.Campaign;

public enum E_StageStatus { none, complete, current, locked }

public sealed class AreaStageInfo
{
    public const int BOSS_STAGE = 10;

    /// <summary>Counts down what <see cref="boss_escapes_in"/> said.</summary>
    public readonly DateTimeTimer boss_escapes_in_timer = new();

    public int area;
    public int level;
    public E_StageStatus status;

    /// <summary>What it takes to be let in.</summary>
    public int corvane_power;
    public int energy;

    /// <summary>What earlier fights have left of a boss in a tank.</summary>
    public float boss_defence;

    /// <summary>How long he can still be found; -1 if nobody has found him.</summary>
    public int boss_escapes_in = -1;

    /// <summary>The strongest first; a boss in a tank is alone.</summary>
    public List<CampaignStrongestBoss> strongest_bosses = [];
    public List<StagePossibleLootItem> possible_loot = [];

    public bool IsBossStage => level == BOSS_STAGE;

    /// <summary>Whoever has found him can come back for nothing.</summary>
    public bool IsBossThere => boss_escapes_in_timer.AccurateTimeLeft > 0;
}

public sealed class CampaignStrongestBoss
{
    /// <summary>Without "boss_".</summary>
    public string name = "";
    public int rarity;
    public E_AttributeColor color;

    public E_BossType Type => WireWords.Read<E_BossType>($"boss_{name}");
}

public sealed class StagePossibleLootItem
{
    /// <summary>Without "item_".</summary>
    public string name = "";
    public int rarity;

    public E_ItemType Type => WireWords.Read<E_ItemType>($"item_{name}");
}
