using static Velmora.E_ItemType;

namespace Velmora;

/// <summary>Acts for a boss in a tank: every 5 to 12 seconds it throws a booster or shoots at one of the five.</summary>
public sealed class BossTankManager(Battle p_battle, int p_area, Random p_chance)
{
    private const int MINIMUM_WAITING_TIME_BEFORE_SHOT = 5, MAXIMUM_WAITING_TIME_BEFORE_SHOT = 12;
    private const float WORTH_IT = 0.35f;
    private const int MAIN = 2;

    private int waitingTime = NextWaitingTime(p_chance);
    private int previousSelectedIndex = -1;
    private bool isHeldUp = true;

    /// <summary>What a shot takes of a boss's defence.</summary>
    public static float GetTanksShotDamagePercentage(int p_area) => p_area switch
    {
        2 => 0.25f,
        3 => 0.35f,
        5 => 0.37f,
        6 => 0.4f,
        7 => 0.47f,
        8 => 0.55f,
        9 => 0.42f,
        10 => 0.85f,
        _ => 0.2f,
    };

    /// <summary>To be called before every step of the fight.</summary>
    public void Step()
    {
        // Its patience lasts longer whenever the player's bosses change places, but not when they throw something.
        isHeldUp = p_battle.Player.IsMoving || (isHeldUp && !p_battle.IsFighting);
        if (isHeldUp || --waitingTime > 0 || !p_battle.IsOpen)
        {
            return;
        }

        waitingTime = NextWaitingTime(p_chance);
        if (!ThrowBooster())
        {
            Shoot();
            isHeldUp = true;
        }
    }

    private static int NextWaitingTime(Random p_chance) => Battle.StepsIn(
        MINIMUM_WAITING_TIME_BEFORE_SHOT
        + p_chance.NextDouble() * (MAXIMUM_WAITING_TIME_BEFORE_SHOT - MINIMUM_WAITING_TIME_BEFORE_SHOT));

    private bool ThrowBooster()
    {
        var booster = p_battle.Opponent.Boosters.Where(one => !one.used).MaxBy(one => CheckBoosterViability(one.Item));
        return booster is not null && CheckBoosterViability(booster.Item) > WORTH_IT
            && p_battle.Throw(E_BattleFighter.Opponent, booster);
    }

    private void Shoot()
    {
        var aims = new BattleEvent.Aim[p_battle.Player.Alive == 1 ? 1 : p_chance.Next(2, 6)];
        var place = MAIN;
        for (var i = 0; i < aims.Length; i++)
        {
            while (p_battle.Player.Alive > 1 && (place == previousSelectedIndex || !p_battle.Player.Units[place].IsAlive))
            {
                place = p_chance.Next(p_battle.Player.Units.Length);
            }

            previousSelectedIndex = place;
            aims[i] = new BattleEvent.Aim(p_battle.Player.Units[place], 0.375 + 0.375 * p_chance.NextDouble());
        }

        p_battle.ShootTank(aims, GetTanksShotDamagePercentage(p_area));
    }

    private float CheckBoosterViability(E_ItemType p_item)
    {
        var (tank, player) = (p_battle.Opponent, p_battle.Player);
        return p_item switch
        {
            item_energy_drink when tank.Main.Has(item_energy_drink) => 0,
            item_flashbang when player.Main.Has(item_energy_drink) => 0,
            item_explosive_belt or item_revive_kit or item_revive_kit_team => 0,
            item_team_recovery or item_team_recovery_xl => BoosterScores.Of(item_med_kit, tank, player),
            item_dynamite => BoosterScores.AtLeast(player.Alive, (2, 0.1f), (3, 0.2f), (4, 0.3f), (5, 0.4f)),
            _ => BoosterScores.Of(p_item, tank, player),
        };
    }
}
