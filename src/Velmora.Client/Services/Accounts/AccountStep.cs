using System.Globalization;

namespace Velmora.Managers;

/// <summary>
/// How far the player has come on the way over an e-mail and its code. It outlives the end of the game, but no longer than
/// the code: an hour.
/// </summary>
/// <param name="p_step">Under which name the step is kept.</param>
/// <param name="p_email">The same for the address.</param>
/// <param name="p_time">The same for when it began.</param>
internal sealed class AccountStep(string p_step, string p_email, string p_time)
{
    public const string TOO_MANY_FAILURES = "too_many_failures";

    private static readonly TimeSpan longest = TimeSpan.FromHours(1);

    /// <summary>Empty for none.</summary>
    public string Step
    {
        get => Kept.Get(p_step);
        set => Kept.Set(p_step, value);
    }

    public string Email
    {
        get => Kept.Get(p_email);
        set => Kept.Set(p_email, value);
    }

    private static KeptValues Kept => Game.Device.Preferences;

    private static DateTime Now => Game.Device.Clock.GetUtcNow().UtcDateTime;

    /// <summary>A letter is on its way. The answer says where it lies if nobody delivers it.</summary>
    public void AwaitCode(string p_codeStep, JSONNode p_reply)
    {
        Step = p_codeStep;
        (SharedData.lettersFolder, SharedData.areLettersHeld) = (p_reply["letters"], p_reply["letters_held"] == 1);
    }

    public void StartTime() => Kept.Set(p_time, Now.ToString(CultureInfo.InvariantCulture));

    /// <summary>What began too long ago is forgotten.</summary>
    public void CheckTimer()
    {
        var isKnown = DateTime.TryParse(Kept.Get(p_time), CultureInfo.InvariantCulture, out var began);
        if (Step.Length > 0 && (!isKnown || Now - began > longest))
        {
            Reset();
        }
    }

    public void Reset()
    {
        (Step, Email) = ("", "");
        Kept.Delete(p_time);
    }
}
