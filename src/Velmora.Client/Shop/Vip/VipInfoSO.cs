using Velmora.API.VIP;

namespace Velmora.Data;

/// <summary>The player's VIP status: the level and what it gives, the points, and what waits to be collected.</summary>
public sealed class VipInfoSO
{
    /// <summary>The last level whose beginning was celebrated. It is kept, so that no restart spoils the party.</summary>
    private const string CELEBRATED = "vip_level_celebrated";

    private const int DAY_SECONDS = 24 * 3600;

    public readonly API_VipInfoResponse vipInfoResponse = new();

    private readonly DateTimeTimer nextDay = new();

    public int Level => vipInfoResponse.level;

    public int Points => vipInfoResponse.points;

    /// <summary>0 at the last level.</summary>
    public int TargetPoints => vipInfoResponse.points_target;

    /// <summary>Before today. A machine can sleep for longer than a day.</summary>
    public int ConsecutiveLoginDays => !HasNewDayBegun ? vipInfoResponse.streak
        : nextDay.AccurateTimeLeftNotClamped > -DAY_SECONDS ? vipInfoResponse.streak + 1
        : 0;

    public int NextDayTimeLeft => nextDay.AccurateTimeLeft;

    public bool DailyVIPPointsAvailable => vipInfoResponse.bonus || HasNewDayBegun;

    public bool FreeChestAvailable => vipInfoResponse.chest || HasNewDayBegun;

    /// <summary>Whether it is worth looking in.</summary>
    public bool HasNews => DailyVIPPointsAvailable || FreeChestAvailable || LeveledUP;

    /// <summary>The player has a level that hasn't been celebrated yet.</summary>
    public bool LeveledUP => PreviousVipLevel < Level;

    public int PreviousVipLevel => Math.Min(Level, Game.Device.Preferences.Get(CELEBRATED, Level));

    /// <summary>It has come while the game was on, so the server hasn't told of it yet.</summary>
    private bool HasNewDayBegun => vipInfoResponse.time_left > 0 && NextDayTimeLeft == 0;

    public void ClearLeveledUP() => Game.Device.Preferences.Set(CELEBRATED, Level);

    /// <returns>Whether a level has begun since the last time.</returns>
    public bool UpdateVIPInfo(JSONNode p_push)
    {
        var (isFirst, before) = (vipInfoResponse.time_left == 0, Level);
        p_push.Fill(vipInfoResponse);
        nextDay.SetTimerValue = vipInfoResponse.time_left;
        if (!LeveledUP)
        {
            // Also if somebody else played here, who was further.
            ClearLeveledUP();
        }

        return !isFirst && Level > before;
    }

    /// <summary>How much the player can have; -1 if that isn't known yet.</summary>
    public int CampaignEnergy => vipInfoResponse.campaign_energy;

    /// <summary>How many per cent more cash a kind of building brings; 0 for those that have nothing to do with it.</summary>
    public int CashBonus(E_EmpireBuildingType p_type) => p_type switch
    {
        E_EmpireBuildingType.headquarter => vipInfoResponse.headquarter_cash,
        E_EmpireBuildingType.simple_house => vipInfoResponse.simple_house_cash,
        E_EmpireBuildingType.simple_villa => vipInfoResponse.simple_villa_cash,
        _ => 0,
    };
}
