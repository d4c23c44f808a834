using Velmora.Art;

namespace Velmora.Managers;

/// <summary>The part of the window in which a screen stands: as wide as the layout, or as often as wide as there is room for.</summary>
internal sealed class ScreenColumn : Node
{
    private readonly int span;

    /// <param name="p_span">How many times as wide it becomes at most.</param>
    public ScreenColumn(int p_span) => (span, Width) = (p_span, FullScreen.Width);

    protected override void OnCreated()
    {
        WhileAlive(Stage.MarginChanged, Fit);
        Fit();
    }

    private void Fit() =>
        Width = Math.Clamp((int)(2 * Stage.Reach.X / FullScreen.Width), 1, span) * FullScreen.Width;
}
