namespace Velmora;

/// <summary>Shows a newcomer the other end of a booster: some time after his first one, a bomb comes back.</summary>
public sealed class Retaliation(Battle p_battle)
{
    private const double SECONDS = 6;
    private const float DAMAGE = 1500;

    private readonly TeamOverviewBooster bomb = new(E_ItemType.item_dynamite, DAMAGE);

    private int untilThrow = Battle.StepsIn(SECONDS);

    /// <summary>To be called before every step of the fight.</summary>
    public void Step()
    {
        if (!bomb.used && Array.Exists(p_battle.Player.Boosters, booster => booster.usedAmount > 0) && --untilThrow < 0)
        {
            p_battle.Throw(E_BattleFighter.Opponent, bomb);
        }
    }
}
