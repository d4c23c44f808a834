using Velmora.Art.Rooms;

namespace Velmora.Ui;

/// <summary>The stage in half light: behind results, and behind those who wait for their entrance.</summary>
public sealed class QuietStage : Node
{
    public QuietStage()
    {
        IsTouchable = false;
        Children =
        [
            new Backdrop(Pictures.Place(RevealStage.View)),
            new Node { FillsWindow = true, Look = new Fill(Palette.Ink), Opacity = 0.55 },
        ];
    }
}
