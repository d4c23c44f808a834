namespace Velmora;

public static class HigherLowerRules
{
    /// <summary>Who guesses right so often has won the game.</summary>
    public const int ROUNDS = 10;

    /// <summary>Numbers go from 1 to this one.</summary>
    public const int HIGHEST_NUMBER = 99;
}
