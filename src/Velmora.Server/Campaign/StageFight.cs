namespace Velmora.Server.Campaign;

/// <summary>A fight for a stage, from the attack to what it brings.</summary>
internal static class StageFight
{
    private const string AttackAgain = "attack_again";

    public static Json Begin(Turn turn)
    {
        var isAgain = turn.Has(AttackAgain);
        if (isAgain)
        {
            turn.GiveUp();
        }

        turn.Truth = turn.DescribeEnergy();
        Refuse.Unless(turn.Text("location") is "las_vegas", "bad_location");
        var (journey, tables) = (turn.Player.Journey, turn.Economy.Campaign);
        var (area, number) = (turn.Number("area", least: 1, most: Stage.InArea), turn.Number("level", least: 1, most: Stage.InArea));
        var stage = tables.Stages.FirstOrDefault(stage => stage.Area == area && stage.Number == number);
        Refuse.If(stage is null || stage.Place > journey.StagesWon, "stage_locked");
        var rivals = !isAgain ? turn.FirstOpponentsAt(stage) : journey.Lost is { Lesson: > 0 } ? tables.FirstOpponentsOf(stage) : [];
        var isLesson = rivals.Length > 0;
        Refuse.If(turn.PowerOf(turn.Player) < stage.Power && !isLesson, "not_enough_corvane_power");

        var tank = isAgain ? PayToGoOn(turn, stage) : isLesson ? null : PayEnergy(turn, stage);
        rivals = isLesson ? rivals : tables.OpponentsOf(stage, turn.Economy.Bosses, turn.Economy.Opponents);
        var fight = turn.Begin(stage.HasTank ? E_BattleType.campaignBoss : E_BattleType.campaignStage, rivals, tank?.Left ?? 1);
        fight.Lesson = isLesson ? stage.Place + 1 : 0;
        fight.Rounds = isAgain ? journey.Lost!.Rounds : [];
        (journey.Attacked, journey.Lost, journey.HasFought) = (stage.Place, null, true);
        return turn.DescribeEnergy().Add(new Json
        {
            ["campaign_id"] = $"{fight.Id}",
            ["bosses"] = [.. rivals.Select(unit => (Value)Team.Describe(unit.Boss!))],
            ["weapons"] = [.. rivals.Select(unit => (Value)Team.Describe(unit.Weapon!))],
            ["boosters"] = tank?.Boosters ?? stage.Boosters,
            ["ai_level"] = stage.Mind,
            ["campaign_duration"] = turn.Economy.Pvp.Rules[BattleRule.BattleDuration],
            ["boss_defence"] = tank?.Left ?? 1,
            ["error"] = "",
        });
    }

    public static Json End(Turn turn)
    {
        var outcome = turn.End("campaign_id");
        var stage = turn.Economy.Campaign.Stages[turn.Player.Journey.Attacked];
        if (outcome.Beaten.Count > 0 && (outcome.HasWon || !(stage.HasTank || outcome.Fight.Lesson == 1)))
        {
            turn.Happened(Deed.defeat_bosses, times: outcome.Beaten.Distinct().Count());
        }

        var end = outcome.HasWon ? Win(turn, stage, outcome.Fight.Team) : Lose(turn, outcome);
        turn.CallTheWounded();
        return turn.DescribeEnergy().Add(end).Add(turn.DescribeMansion());
    }

    /// <summary>What a victory brings. New bosses, tokens and the area's reward come only the first time.</summary>
    public static Json Win(Turn turn, Stage stage, IEnumerable<Pair> team)
    {
        var journey = turn.Player.Journey;
        List<Value> rewards = [.. stage.Loot.Select(one => (Value)turn.Give(one.Item, turn.Worth(one.Amount)))];
        AreaReward? forArea = null;
        turn.Happened(Deed.win_stage);
        if (stage.Place == journey.StagesWon)
        {
            journey.StagesWon++;
            rewards.Add(turn.Give(E_ItemType.item_world_recruit_token, stage.Tokens));
            if (stage.HasTank)
            {
                rewards.Add(turn.Give(stage.Bosses[0]));
                forArea = AreaReward.Of(stage.Area);
                turn.Heal(team);
            }
        }

        if (stage.HasTank)
        {
            journey.Tanks.Remove(stage.Area);
            turn.Happened(Deed.win_boss_stage);
        }

        if (forArea is { Amount: > 0 })
        {
            turn.Give(forArea.Item, forArea.Amount);
        }

        return new Json
        {
            ["full_team_recovery"] = Value.Boolean(forArea is not null),
            ["rewards"] = [.. rewards],
            ["completion_reward"] = Describe(forArea),
        };
    }

    /// <summary>A boss in a tank keeps his wounds until he gets away. Back to the others leads gold.</summary>
    /// <returns>What there would have been.</returns>
    public static Json Lose(Turn turn, Outcome outcome)
    {
        var (journey, fight) = (turn.Player.Journey, outcome.Fight);
        var stage = turn.Economy.Campaign.Stages[journey.Attacked];
        var tank = journey.TankIn(stage.Area, turn.Now);
        if (!stage.HasTank)
        {
            fight.Rounds.Add(new Round(turn.Now - fight.Began, fight.Thrown));
            journey.Lost = fight;
            journey.HasLostLesson |= fight.Lesson == 2;
        }
        else if (tank is not null)
        {
            var boosters = turn.Has("boosters_left") ? turn.Number("boosters_left") : tank.Boosters;
            journey.Tanks[stage.Area] = tank with { Left = outcome.TankLeft, Boosters = Math.Min(boosters, tank.Boosters) };
        }

        return new Json
        {
            ["full_team_recovery"] = Value.Boolean(false),
            ["possible_rewards"] = new Json
            {
                ["cash"] = LootOf(E_ItemType.item_cash),
                ["boss_coins"] = LootOf(E_ItemType.item_boss_coins),
                ["completion_reward"] = Describe(stage.Area > journey.Areas ? AreaReward.Of(stage.Area) : null),
            },
            ["boss_defence"] = stage.HasTank && tank is not null ? outcome.TankLeft : 1,
            ["boss_escapes_in"] = stage.HasTank && tank is not null ? tank.Escapes : Countdown.None,
        };

        int LootOf(E_ItemType item) => turn.Worth(stage.Loot.First(one => one.Item == item).Amount);
    }

    /// <summary>A boss who has been found can be fought for nothing until he gets away.</summary>
    public static Tank? PayEnergy(Turn turn, Stage stage)
    {
        var journey = turn.Player.Journey;
        if (stage.HasTank && journey.TankIn(stage.Area, turn.Now) is { } known)
        {
            return known;
        }

        journey.TakeEnergy(stage.Energy, turn.MostEnergy, turn.Now);
        return stage.HasTank ? journey.Tanks[stage.Area] = new Tank(Left: 1, stage.Boosters, turn.In(stage.EscapesIn)) : null;
    }

    private static Json Describe(AreaReward? reward) => new() { ["item"] = reward?.Name ?? "", ["amount"] = reward?.Amount ?? 0 };

    /// <summary>The team that has lost gets up at once.</summary>
    private static Tank? PayToGoOn(Turn turn, Stage stage)
    {
        var journey = turn.Player.Journey;
        Refuse.If(journey.Lost is null || journey.Attacked != stage.Place, "nothing_to_repeat");
        turn.Player.Purse.Pay(Gold, CampaignPrices.STAGE_ATTACK_AGAIN);
        turn.Heal(journey.Lost.Team);
        return null;
    }
}
