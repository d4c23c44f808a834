namespace Velmora;

/// <summary>
/// A fight between two sides, without pictures. It moves on only when told to, by a fiftieth of a second: an arena steps it as
/// time passes and shows what has happened, a server steps it as fast as it can. Whoever doesn't step it pauses it.
/// </summary>
public sealed class Battle(BattleSide p_player, BattleSide p_opponent, int p_duration, Random p_chance)
{
    public const int STEPS_A_SECOND = 50;
    public const double STEP = 1.0 / STEPS_A_SECOND;

    private const int STANDARD_DURATION = 10;
    private const int CRITICAL = 3;

    /// <summary>From the first shots until they hurt.</summary>
    private const double OPENING = 0.6;

    private readonly int duration = p_duration < 1 ? STANDARD_DURATION : p_duration;
    private readonly BattleSide[] sides = [p_player, p_opponent];
    private readonly List<BattleEvent> events = [];
    private readonly float[] damage = new float[2];
    private readonly bool[] isCritical = new bool[2];

    private int stepsToThrow;
    private int stepsToOpen;
    private int stepsFought;

    public BattleSide Player => sides[0];
    public BattleSide Opponent => sides[1];

    public E_BattleResult Result { get; private set; } = E_BattleResult.none;
    public bool IsOver { get; private set; }

    /// <summary>A booster or the tank keeps everybody busy.</summary>
    public bool IsThrowing => stepsToThrow > 0;

    /// <summary>The bosses in the middle shoot, though the first shots don't hurt yet.</summary>
    public bool IsOpen { get; private set; }

    public bool IsFighting => IsOpen && stepsToOpen == 0;

    private bool StandsStill => Player.IsMoving || Opponent.IsMoving || IsThrowing;

    public BattleSide this[E_BattleFighter p_side] => sides[(int)p_side];

    public static int StepsIn(double p_seconds) => (int)Math.Round(p_seconds * STEPS_A_SECOND);

    public BattleSide EnemyOf(E_BattleFighter p_side) => sides[1 - (int)p_side];

    /// <summary>Lets a fiftieth of a second pass.</summary>
    /// <returns>What happened since the last step, switches and boosters included.</returns>
    public IReadOnlyList<BattleEvent> Step()
    {
        if (!IsOver)
        {
            LetBoostersRunOut();
            Player.StepsToMove--;
            Opponent.StepsToMove--;
            stepsToThrow--;
            if (!StandsStill)
            {
                Fight();
            }
        }

        if (events.Count == 0)
        {
            return [];
        }

        BattleEvent[] happened = [.. events];
        events.Clear();
        return happened;
    }

    /// <summary>Brings a neighbour into the fight.</summary>
    /// <returns>False if that isn't possible now.</returns>
    public bool Switch(E_BattleFighter p_side, bool p_left)
    {
        var side = this[p_side];
        if (IsOver || side.IsMoving || IsThrowing || side.IsTank || side.Alive < 2)
        {
            return false;
        }

        side.Scroll(p_left);
        Move(new BattleEvent.Moved(p_side, p_left), p_side);
        return true;
    }

    /// <returns>False if that isn't possible now; then nothing is used up.</returns>
    public bool Throw(E_BattleFighter p_by, TeamOverviewBooster p_booster)
    {
        var (own, enemy) = (this[p_by], EnemyOf(p_by));
        if (IsOver || StandsStill || p_booster.used || own.BoostersLeft < 1 || !BoosterEffects.CanBeThrown(p_booster.Item, own, enemy))
        {
            return false;
        }

        if (own.BoostersLeft is null)
        {
            p_booster.UseBooster();
        }

        own.BoostersLeft--;
        var (seconds, hit) = BoosterEffects.Apply(p_booster, own, enemy, p_chance);
        KeepBusy(new BattleEvent.BoosterThrown(p_by, p_booster.Item, hit, seconds));
        return true;
    }

    /// <summary>The tank aims at some of the player's bosses and takes a share of the defence of the last one.</summary>
    public void ShootTank(BattleEvent.Aim[] p_aims, float p_share)
    {
        var target = p_aims[^1].Unit;
        var change = new BattleEvent.Change(target, target.BattleDefence);
        target.ChangeShare(-p_share);
        KeepBusy(new BattleEvent.TankShot(p_aims, change));
    }

    /// <summary>Too much time has passed: the player's whole team is dead.</summary>
    public void Lose()
    {
        if (!IsOver)
        {
            Array.ForEach(Player.Units, unit => unit.InstantKill());
            End();
        }
    }

    private void Fight()
    {
        if (!IsOpen)
        {
            Open();
        }
        else if (stepsToOpen > 0)
        {
            stepsToOpen--;
        }
        else
        {
            ExchangeFire();
        }
    }

    /// <summary>Everything that interrupts the fight ends here: the dead make room, then both sides begin to shoot anew.</summary>
    private void Open()
    {
        if (Player.Alive == 0 || Opponent.Alive == 0)
        {
            End();
        }
        else if (!Reorder(E_BattleFighter.Player) && !Reorder(E_BattleFighter.Opponent)
            && !ReplaceDead(E_BattleFighter.Player) && !ReplaceDead(E_BattleFighter.Opponent))
        {
            (IsOpen, stepsToOpen, stepsFought) = (true, StepsIn(OPENING), 0);
            isCritical.AsSpan().Clear();
            ComputeDamage();
            events.Add(new BattleEvent.Opened(BattleMechanics.GetResult(Player.Main.Color, Opponent.Main.Color)));
        }
    }

    private bool Reorder(E_BattleFighter p_side)
    {
        var hasMoved = this[p_side].ReorderBosses();
        if (hasMoved)
        {
            Move(new BattleEvent.Reordered(p_side), p_side);
        }

        return hasMoved;
    }

    private bool ReplaceDead(E_BattleFighter p_side)
    {
        var main = this[p_side].Main;
        var isReplaced = !main.IsAlive && this[p_side].ReplaceDead(p_chance);
        if (isReplaced)
        {
            Move(new BattleEvent.Died(p_side, main), p_side);
        }

        return isReplaced;
    }

    private void ExchangeFire()
    {
        if (stepsFought > 0 && stepsFought % STEPS_A_SECOND == 0)
        {
            RollCritical(E_BattleFighter.Player);
            RollCritical(E_BattleFighter.Opponent);
        }

        stepsFought++;
        Player.Main.InflictDamage(damage[1] * (isCritical[1] ? CRITICAL : 1));
        Opponent.Main.InflictDamage(damage[0] * (isCritical[0] ? CRITICAL : 1));
        if (!Player.Main.IsAlive || !Opponent.Main.IsAlive)
        {
            IsOpen = false;
            Open();
        }
    }

    /// <summary>Boss and weapon of one colour hit critically twice as often. It lasts a second, and the next one never does.</summary>
    private void RollCritical(E_BattleFighter p_side)
    {
        ref var critical = ref isCritical[(int)p_side];
        critical = !critical && p_chance.NextDouble() <= (this[p_side].Main.PerfectMatch ? 0.2 : 0.1);
        if (critical)
        {
            events.Add(new BattleEvent.CriticalHit(p_side));
        }
    }

    private void LetBoostersRunOut()
    {
        var hasEnded = false;
        foreach (var side in sides)
        {
            foreach (var unit in side.Units)
            {
                hasEnded |= unit.LetBoostersRunOut();
            }
        }

        if (hasEnded)
        {
            ComputeDamage();
        }
    }

    private void ComputeDamage()
    {
        damage[0] = Player.Main.GetDamagePerSecond(Opponent.Main.Color, duration) / (float)STEPS_A_SECOND;
        damage[1] = Opponent.Main.GetDamagePerSecond(Player.Main.Color, duration) / (float)STEPS_A_SECOND;
    }

    private void Move(BattleEvent p_event, E_BattleFighter p_side)
    {
        this[p_side].StepsToMove = StepsIn(p_event.Seconds);
        IsOpen = false;
        events.Add(p_event);
    }

    private void KeepBusy(BattleEvent p_event)
    {
        stepsToThrow = StepsIn(p_event.Seconds);
        IsOpen = false;
        events.Add(p_event);
    }

    private void End()
    {
        (IsOver, IsOpen) = (true, false);
        Result = Player.Alive > Opponent.Alive ? E_BattleResult.win : E_BattleResult.lose;
        events.Add(new BattleEvent.Ended(Result));
    }
}
