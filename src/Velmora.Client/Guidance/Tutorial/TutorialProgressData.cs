namespace Velmora.Data;

/// <summary>How far the player has been shown around, by what the server has said and what has happened since.</summary>
public sealed class TutorialProgressData
{
    private const int OVER = -1;

    private readonly Dictionary<E_TutorialType, int> steps = [];

    /// <summary>-1 once it is over. Whoever isn't known yet needs nobody.</summary>
    public int this[E_TutorialType p_tutorial]
    {
        get => steps.GetValueOrDefault(p_tutorial, OVER);
        set => steps[p_tutorial] = value;
    }

    public bool IsOver(E_TutorialType p_tutorial) => this[p_tutorial] == OVER;

    public void End(E_TutorialType p_tutorial) => steps.Remove(p_tutorial);

    /// <summary>The short ones begin anew.</summary>
    public void SetTutorialData(JSONNode p_data)
    {
        foreach (var tutorial in Enum.GetValues<E_TutorialType>().Skip(1))
        {
            int step = p_data[$"{tutorial}"];
            steps[tutorial] = step is OVER || tutorial is E_TutorialType.main ? step : 0;
        }
    }
}
