namespace Velmora.Server.Guidance;

/// <summary>How far a player has been shown around.</summary>
public sealed class Lessons : IDocument<Lessons>
{
    private const int Over = -1;

    /// <summary>The last step of each.</summary>
    private static readonly Dictionary<E_TutorialType, int> Lengths = new()
    {
        [E_TutorialType.main] = 76,
        [E_TutorialType.vip] = 5,
        [E_TutorialType.research_lab] = 4,
        [E_TutorialType.battle] = 1,
    };

    public static DocumentKind<Lessons> Kind { get; } = new("lessons", StoredForms.Default.Lessons);

    /// <summary>Of those that aren't over. Who has none needs none.</summary>
    public Dictionary<E_TutorialType, int> Steps { get; set; } = [];

    /// <summary>Whether the player is still being shown around the city, where a few things cost nothing meanwhile.</summary>
    public bool HasGuide => Steps.ContainsKey(E_TutorialType.main);

    public int this[E_TutorialType tutorial] => Steps.GetValueOrDefault(tutorial, Over);

    /// <summary>All of them are still to come.</summary>
    /// <param name="step">Where the player is in the city's, if not at the beginning.</param>
    public void Begin(int step = 0)
    {
        Steps = Lengths.Keys.ToDictionary(tutorial => tutorial, _ => 0);
        Reach(E_TutorialType.main, step);
    }

    /// <summary>Nobody goes back: who does something again has done it already.</summary>
    /// <returns>Whether this was the end of it.</returns>
    public bool Reach(E_TutorialType tutorial, int step)
    {
        Refuse.Unless(Lengths.TryGetValue(tutorial, out var last) && step <= last, "bad_step");
        if (step == last)
        {
            return Steps.Remove(tutorial);
        }

        if (step > this[tutorial] && Steps.ContainsKey(tutorial))
        {
            Steps[tutorial] = step;
        }

        return false;
    }
}
