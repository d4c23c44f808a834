namespace Velmora.Data;

/// <summary>What the player has been ordered, as the server has told it last.</summary>
public sealed class JobsDatabase
{
    public static readonly Signal OnJobsOverviewReceived = new();

    public IReadOnlyList<JobsData> jobsDataList { get; private set; } = [];

    /// <summary>How many jobs open the next place for one; 0 if all are open.</summary>
    public int jobsToNextSlot { get; private set; }

    public void UpdateJobs(JSONNode p_apiResponse)
    {
        jobsDataList = [.. p_apiResponse["jobs"].Select(job => new JobsData(job))];
        jobsToNextSlot = p_apiResponse["next_slot"];
        OnJobsOverviewReceived.Raise();
    }

    /// <summary>Whatever the server says next, this one is done.</summary>
    public void Remove(int p_jobId) => jobsDataList = [.. jobsDataList.Where(job => job.id != p_jobId)];
}
