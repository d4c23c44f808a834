using Velmora.Art;

namespace Velmora.Managers;

/// <summary>The part of the window in which a screen stands. Screens full of cards get twice the width if the window has it.</summary>
internal sealed class ScreenColumn : Node
{
    private readonly bool isWide;

    public ScreenColumn(bool p_isWide) => (isWide, Width) = (p_isWide, FullScreen.Width);

    protected override void OnCreated()
    {
        WhileAlive(Stage.MarginChanged, Fit);
        Fit();
    }

    private void Fit() => Width = isWide && Stage.Width + 2 * Stage.Margin.X >= 2 * FullScreen.Width ? 2 * FullScreen.Width : FullScreen.Width;
}
