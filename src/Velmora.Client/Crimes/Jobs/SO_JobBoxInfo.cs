namespace Velmora.Data;

/// <summary>The chest that fills with delivered jobs. Once it is emptied it rests for a while.</summary>
public sealed class SO_JobBoxInfo
{
    public const int JOBS_FOR_BOX = 5;

    /// <summary>Until jobs count again.</summary>
    public readonly DateTimeTimer job_box_timer = new();

    public int job_box_counter;

    public bool IsFull => job_box_counter >= JOBS_FOR_BOX;
    public bool IsResting => job_box_timer.AccurateTimeLeft > 0;

    public void Update(JSONNode p_reply)
    {
        if (p_reply["job_box_counter"].Exists)
        {
            (job_box_counter, job_box_timer.SetTimerValue) = (p_reply["job_box_counter"], p_reply["job_box_timer"]);
        }
    }
}
