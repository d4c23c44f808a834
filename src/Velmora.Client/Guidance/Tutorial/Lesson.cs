namespace Velmora.Managers;

/// <summary>What the player is shown in one place.</summary>
/// <param name="Type">By which the server keeps account of it.</param>
/// <param name="Texts">How the keys of its texts begin.</param>
/// <param name="LastStep">With which it is over.</param>
/// <param name="IsHere">Whether the player is there.</param>
internal sealed record Lesson(E_TutorialType Type, string Texts, int LastStep, Func<bool> IsHere, params Errand[] Errands)
{
    /// <summary>Whoever leaves has seen enough, and what isn't there isn't shown.</summary>
    public bool IsShort => Type is not E_TutorialType.main;
}
