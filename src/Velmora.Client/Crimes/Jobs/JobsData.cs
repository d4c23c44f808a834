namespace Velmora.Data;

/// <summary>A job as the player sees it or, as long as that is still to come, when it comes.</summary>
public sealed class JobsData
{
    /// <summary>Until then the jobs are new.</summary>
    private const int SECONDS_NEW = 2;

    private readonly DateTimeTimer recoverTimer = new();

    public JobsData(JSONNode p_job)
    {
        id = p_job["job_id"];
        isRecovering = p_job["available_in"].Exists;
        recoverTimer.SetTimerValue = p_job["available_in"];
        availableSince = p_job["available_since"];
        line = p_job["line"];
        (jobNameKey, cashReward) = ($"jobs_name_{p_job["name"]}", p_job["reward"]);
        jobItems = [.. p_job["items"].Select(item => new JobItemData(
            WireWords.Read<E_ItemType>($"item_{item["item"]}"), item["rarity"], item["required"], item["available"]))];
    }

    public readonly int id, line, availableSince, cashReward;

    /// <summary>It wasn't there yet when the server answered.</summary>
    public readonly bool isRecovering;

    public readonly IReadOnlyList<JobItemData> jobItems;

    private readonly string jobNameKey;

    /// <summary>Seconds until it comes.</summary>
    public int RecoverTimeLeft => recoverTimer.AccurateTimeLeft;

    public bool IsNew => !isRecovering && availableSince < SECONDS_NEW;

    public bool IsFinished => !isRecovering && jobItems.All(item => item.IsThere);

    public string JobName => LocalizationManager.GetKeyValue(jobNameKey);

    public string JobMessage => LocalizationManager.GetKeyValue($"jobs_line_{line}");

    public string TimeTag => availableSince == 0
        ? LocalizationManager.GetKeyValue("time_right_now")
        : LocalizationManager.GetKeyValue("time_ago", ("{time}", Notation.SingleShortDate(availableSince)));
}

/// <param name="itemRarity">In stars.</param>
/// <param name="requiredValue">How many are wanted.</param>
/// <param name="availableValue">How many the player has.</param>
public sealed record JobItemData(E_ItemType itemType, int itemRarity, int requiredValue, int availableValue)
{
    public bool IsThere => availableValue >= requiredValue;
}
