namespace Velmora.Data;

/// <summary>The chest that fills with victories. Once it is emptied it rests for a while.</summary>
public sealed class SO_PvpBoxInfo
{
    public const int WINS_FOR_CHEST = 25;

    /// <summary>The server's word for a chest that is ready, however few victories are in it.</summary>
    private const int READY = 99;

    /// <summary>Until victories count again.</summary>
    public readonly DateTimeTimer pvp_chest_next = new();

    public int pvp_chest_counter;

    public bool IsReady => pvp_chest_counter >= WINS_FOR_CHEST;
    public bool IsFull => pvp_chest_counter == READY;
    public bool IsResting => !IsFull && pvp_chest_next.AccurateTimeLeft > 0;

    public void Update(JSONNode p_reply)
    {
        if (p_reply["pvp_chest_counter"].Exists)
        {
            (pvp_chest_counter, pvp_chest_next.SetTimerValue) = (p_reply["pvp_chest_counter"], p_reply["pvp_chest_next"]);
        }
    }
}
