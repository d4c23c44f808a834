namespace Velmora.Engine;

/// <summary>
/// Finds out when the next frame is needed. In a city at rest only cars and smoke move, in steps of one rhythm. The frames in
/// between have nothing to show, but each wakes the machine: so they are left out until anything else moves.
/// </summary>
internal sealed class Calm(Stage stage)
{
    /// <summary>In seconds. What asks <see cref="Stage.IsTimeFor"/> for it, or for a multiple, has all its steps.</summary>
    private const double Rhythm = 1 / 20.0;

    /// <summary>In seconds: for so long nothing else may have moved.</summary>
    private const double Patience = 0.5;

    /// <summary>In seconds: as often a frame in between is played, to see whether it has anything to show.</summary>
    private const double TimeToLook = 0.25;

    /// <summary>What changes in so many frames in a row moves by itself.</summary>
    private const int Movement = 3;

    private double _start = Patience;
    private double _nextLook;
    private int _painted;

    /// <summary>The player does something.</summary>
    public void End() => _start = stage.Time + Patience;

    /// <summary>To be called after a frame. Returns the seconds from its beginning to the next one.</summary>
    public double NextFrame(bool hasPainted)
    {
        _painted = hasPainted ? _painted + 1 : 0;
        var isNewView = hasPainted && stage.Painted is null;
        if (_painted == Movement || isNewView || stage.IsUnsettled)
        {
            End();
        }

        if (stage.Time < _start || (stage.Time >= _nextLook && hasPainted))
        {
            return 1.0 / stage.FrameRate;
        }

        _nextLook = stage.Time >= _nextLook ? stage.Time + TimeToLook : _nextLook;
        _painted = 0;
        stage.LeaveOutFrame();
        return stage.TimeUntil(Rhythm);
    }
}
