namespace Velmora.Managers;

/// <summary>Something to tap or, without things, something to hear: then all else waits until the player has read it.</summary>
/// <param name="Number">By which the server knows it.</param>
/// <param name="Things">The names of what there is to tap, one after the other.</param>
internal sealed record TutorialStep(int Number, params string[] Things)
{
    /// <summary>Who says what it is about; nobody if the hand says enough.</summary>
    public E_AnimatedCharacter Guide { get; init; }

    /// <summary>The number of the text, if it is that of another step.</summary>
    public int Text
    {
        get => field == 0 ? Number : field;
        init;
    }

    /// <summary>What the guide shows while he explains it; nothing if words are enough.</summary>
    public string Picture { get; init; } = "";

    /// <summary>Until then it isn't shown.</summary>
    public Func<bool> IsDue { get; init; } = () => true;

    public bool IsExplanation => Things.Length == 0;

    /// <summary>Whether it is over with a tap. All others wait for the deed.</summary>
    public bool IsOnce
    {
        get => field || IsExplanation;
        init;
    }
}
