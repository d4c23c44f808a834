namespace Velmora;

/// <summary>Something to choose in a tooltip. What it costs may change while one looks at it.</summary>
public sealed record TooltipButtonData(string label, Action callback)
{
    /// <summary>In gold; read again every second.</summary>
    public Func<int>? goldPrice { get; init; }
}
