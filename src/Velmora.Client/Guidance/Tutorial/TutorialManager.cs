namespace Velmora.Managers;

/// <summary>How far the player has been shown around.</summary>
public static class TutorialManager
{
    public static ref bool isMainTutorialCompleted => ref SharedData.isMainTutorialCompleted;
}
