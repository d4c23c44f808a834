namespace Utility;

/// <summary>A progress bar that counts: a value of now over the value at its end.</summary>
public sealed class FillBar(SKColor colour) : ProgressBar(colour)
{
    private const float NotShown = -1;

    private readonly RoutineHandle _fillHandle = new();

    private float _currentNormalizedFillValue;
    private float _currentLeftValue = NotShown;
    private float _rightValue = NotShown;
    private float _currentFillingTime;
    private float _targetNormalizedFillValue;
    private float _targetLeftValue;

    /// <summary>A display value of -1 leaves the text as it is.</summary>
    public void SetBarState(float p_normalizedFill, float p_leftDisplayValue, float p_rightDisplayValue, bool p_asInt)
    {
        if (p_leftDisplayValue > NotShown && p_rightDisplayValue > NotShown)
        {
            (_currentLeftValue, _rightValue) = (p_leftDisplayValue, p_rightDisplayValue);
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
        (_rightValue, _currentFillingTime) = (p_rightDisplayValue, p_fillingTime);
        (_targetNormalizedFillValue, _targetLeftValue) = (p_normalizedTargetFillAmount, p_leftDisplayValue);
        Run(C_FillBar(p_asInt), _fillHandle, IfRunning.Queue);
    }

    private async Routine C_FillBar(bool p_asInt)
    {
        var (startFill, startLeftValue) = (_currentNormalizedFillValue, _currentLeftValue);
        for (var step = 0f; step <= 1;)
        {
            step += (float)Delta / _currentFillingTime;
            var share = Math.Min(step, 1);
            ShowFill(float.Lerp(startFill, _targetNormalizedFillValue, share));
            if (_currentLeftValue != NotShown && _rightValue != NotShown)
            {
                _currentLeftValue = float.Lerp(startLeftValue, _targetLeftValue, share);
                ShowValues(p_asInt);
            }

            await Wait.Frame;
        }
    }

    private void ShowFill(float fill) => (_currentNormalizedFillValue, Share) = (fill, fill);

    private void ShowValues(bool p_asInt) => Text = p_asInt
        ? $"{(int)_currentLeftValue} / {(int)_rightValue}"
        : $"{_currentLeftValue} / {_rightValue}";
}
