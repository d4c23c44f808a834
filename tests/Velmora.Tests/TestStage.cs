namespace Velmora.Tests;

/// <summary>For tests that bring their own nodes.</summary>
internal sealed class EmptyScene : Scene;

/// <summary>For tests in which the player moves.</summary>
internal sealed class EmptyMap : Managers.BaseSceneManager;

internal static class StageTime
{
    /// <summary>Lets so much game time pass, in frames as on a screen.</summary>
    public static void Play(this Stage stage, double seconds)
    {
        for (var frame = 0; frame < Math.Round(seconds * 60); frame++)
        {
            stage.Step(1 / 60.0);
        }
    }
}
