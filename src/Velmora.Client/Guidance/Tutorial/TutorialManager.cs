namespace Velmora.Managers;

/// <summary>How far the player has been shown around.</summary>
public static class TutorialManager
{
    /// <summary>The server reports new players as shown around.</summary>
    public static bool isMainTutorialCompleted = true;
}
