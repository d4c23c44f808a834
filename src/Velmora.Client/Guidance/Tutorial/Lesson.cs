namespace Velmora.Managers;

/// <summary>What the player is shown in one place.</summary>
/// <param name="Type">By which the server keeps account of it.</param>
/// <param name="LastStep">With which it is over.</param>
/// <param name="IsHere">Whether the player is there. Whoever leaves has seen enough.</param>
internal sealed record Lesson(E_TutorialType Type, int LastStep, Func<bool> IsHere, params Errand[] Errands);
