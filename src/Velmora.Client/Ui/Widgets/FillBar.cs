namespace Utility;

/// <summary>A progress bar that counts: a value of now over the value at its end.</summary>
public sealed class FillBar(SKColor p_colour) : ProgressBar(p_colour)
{
    private const float NOT_SHOWN = -1;

    private readonly RoutineHandle fillHandle = new();

    private float currentNormalizedFillValue;
    private float currentLeftValue = NOT_SHOWN;
    private float rightValue = NOT_SHOWN;
    private float currentFillingTime;
    private float targetNormalizedFillValue;
    private float targetLeftValue;

    /// <summary>A display value of -1 leaves the text as it is.</summary>
    public void SetBarState(float p_normalizedFill, float p_leftDisplayValue, float p_rightDisplayValue, bool p_asInt)
    {
        if (p_leftDisplayValue > NOT_SHOWN && p_rightDisplayValue > NOT_SHOWN)
        {
            (currentLeftValue, rightValue) = (p_leftDisplayValue, p_rightDisplayValue);
            ShowValues(p_asInt);
        }

        ShowFill(p_normalizedFill);
    }

    /// <summary>While it fills already, it goes on to the new target first.</summary>
    public void AnimateFillBar(
        float p_normalizedTargetFillAmount,
        float p_fillingTime,
        float p_leftDisplayValue,
        float p_rightDisplayValue,
        bool p_asInt)
    {
        (rightValue, currentFillingTime) = (p_rightDisplayValue, p_fillingTime);
        (targetNormalizedFillValue, targetLeftValue) = (p_normalizedTargetFillAmount, p_leftDisplayValue);
        Run(C_FillBar(p_asInt), fillHandle, IfRunning.Queue);
    }

    private async Routine C_FillBar(bool p_asInt)
    {
        var (startFill, startLeftValue) = (currentNormalizedFillValue, currentLeftValue);
        for (var step = 0f; step <= 1;)
        {
            step += (float)Delta / currentFillingTime;
            var share = Math.Min(step, 1);
            ShowFill(float.Lerp(startFill, targetNormalizedFillValue, share));
            if (currentLeftValue != NOT_SHOWN && rightValue != NOT_SHOWN)
            {
                currentLeftValue = float.Lerp(startLeftValue, targetLeftValue, share);
                ShowValues(p_asInt);
            }

            await Wait.Frame;
        }
    }

    private void ShowFill(float p_fill) => (currentNormalizedFillValue, Share) = (p_fill, p_fill);

    private void ShowValues(bool p_asInt) => Text = p_asInt
        ? $"{(int)currentLeftValue} / {(int)rightValue}"
        : $"{currentLeftValue} / {rightValue}";
}
