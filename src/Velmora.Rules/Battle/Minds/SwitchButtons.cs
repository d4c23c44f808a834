namespace Velmora;

/// <summary>
/// The two buttons that bring in a neighbour. Each rests for a while after use. A player and the one who plays for them share
/// theirs, so that nobody gains by taking turns.
/// </summary>
public sealed class SwitchButtons(Battle p_battle, E_BattleFighter p_side)
{
    public const double REST = 5;

    private readonly int[] rest = new int[2];

    /// <returns>In seconds.</returns>
    public double RestOf(bool p_left) => rest[p_left ? 0 : 1] * Battle.STEP;

    /// <summary>To be called before every step of the fight.</summary>
    public void PassTime()
    {
        for (var i = 0; i < rest.Length; i++)
        {
            rest[i] = Math.Max(rest[i] - 1, 0);
        }
    }

    /// <returns>False if that isn't possible now.</returns>
    public bool Press(bool p_left)
    {
        var isPressed = RestOf(p_left) == 0 && p_battle.Switch(p_side, p_left);
        if (isPressed)
        {
            rest[p_left ? 0 : 1] = Battle.StepsIn(REST);
        }

        return isPressed;
    }
}
