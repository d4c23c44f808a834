namespace Velmora.Managers;

/// <summary>Keeps the player from touching anything while the game gets back to the server. It is no part of the stack.</summary>
public sealed class LoadingDataScreenBlocker : Node
{
    private Motion? fading;

    public LoadingDataScreenBlocker()
    {
        (IsActive, StopsTouches, FillsWindow) = (false, true, true);
        Children = [new Node { Look = new Fill(Palette.Ink), Opacity = 0.75 }, new Loader()];
    }

    /// <summary>It is there at once and fades away.</summary>
    public void ShowScreen(bool p_state)
    {
        fading?.Stop();
        if (p_state)
        {
            (IsActive, Opacity) = (true, 1);
        }
        else if (IsActive)
        {
            fading = FadeTo(0, seconds: 0.25).Then(() => IsActive = false);
        }
    }
}
