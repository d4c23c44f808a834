namespace Velmora.Managers;

/// <summary>Something that the player is shown by doing it.</summary>
/// <param name="IsDone">What ends it, however it came about. What is done already is passed over.</param>
internal sealed record Errand(Func<bool> IsDone, params TutorialStep[] Steps)
{
    public int FirstStep => Steps[0].Number;

    public bool IsOnlyTalk => Array.TrueForAll(Steps, step => step.IsExplanation);
}
