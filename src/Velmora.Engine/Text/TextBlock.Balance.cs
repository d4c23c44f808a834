namespace Velmora.Engine;

/// <summary>How wide its lines look best.</summary>
internal sealed partial class TextBlock
{
    /// <summary>In longer texts nobody notices how full the last line is.</summary>
    private const int MostBalancedLines = 5;

    private const double BalanceStep = 4;

    private (double Width, double LeastEnd, double Balanced) _balanced;

    /// <summary>
    /// The width in which no word is left alone at the end, and no more lines are needed than in the whole width.
    /// </summary>
    /// <param name="width">All that there is.</param>
    /// <param name="leastEnd">How full the last line shall be: at 1 all lines have about the same length.</param>
    public double Balance(double width, double leastEnd)
    {
        if (width >= NaturalSize.Width)
        {
            return width;
        }

        if (_balanced.Width != width || _balanced.LeastEnd != leastEnd)
        {
            _balanced = (width, leastEnd, FindBalance(width, leastEnd));
        }

        return _balanced.Balanced;
    }

    private double FindBalance(double width, double leastEnd)
    {
        Break(_trial, width, int.MaxValue);
        var lines = _trial.Count;
        while (lines <= MostBalancedLines && HasShortEnd(width * leastEnd))
        {
            Break(_trial, width - BalanceStep, int.MaxValue);
            if (_trial.Count > lines)
            {
                break;
            }

            width -= BalanceStep;
        }

        return width;
    }

    /// <summary>Whether any paragraph that needs several lines ends with a short one.</summary>
    private bool HasShortEnd(double leastWidth)
    {
        for (var i = 1; i < _trial.Count; i++)
        {
            var isWrapped = _trial[i].First == _trial[i - 1].End;
            var isEnd = i == _trial.Count - 1 || _trial[i + 1].First > _trial[i].End;
            if (isWrapped && isEnd && _trial[i].Width < leastWidth)
            {
                return true;
            }
        }

        return false;
    }
}
