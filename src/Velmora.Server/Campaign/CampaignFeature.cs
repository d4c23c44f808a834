using Velmora.Data;

namespace Velmora.Server.Campaign;

internal static class CampaignFeature
{
    private const string Flask = "campaign_energy_flask";

    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("campaign_overview", Describe),
            new("campaign_attack", StageFight.Begin, Gold),
            new("campaign_result", StageFight.End, Cash, Gold, BossCoins, ResearchPoints, CorvanePower),
            new("campaign_energy_refill", Refill, Gold),
        ],
        UserData = turn => turn.DescribeEnergy().Add(new Json
        {
            ["campaign_done_before"] = Value.Boolean(turn.Player.Journey.HasFought),
            ["campaign_completed"] = turn.Player.Journey.Areas is > 0 and var area ? [new Json { ["area"] = area }] : [],
        }),
    };

    extension(Turn turn)
    {
        /// <summary>How much energy the player can have.</summary>
        public int MostEnergy => turn.Economy.VipLevels[turn.Player.Account.VipLevel].Benefits["campaign_energy"];

        public Json DescribeEnergy() => new()
        {
            ["campaign_energy"] = turn.Player.Journey.EnergyLeft(turn.MostEnergy, turn.Now),
            ["campaign_energy_next"] = turn.Player.Journey.NextEnergy(turn.Now),
        };

        /// <summary>Who waits there for a newcomer who is being shown how to fight; nobody later on.</summary>
        public BossWeaponPairData[] FirstOpponentsAt(Stage stage) =>
            turn.Player.Lessons.HasGuide && turn.Player.Journey is { HasLostLesson: false } journey && stage.Place == journey.StagesWon
                ? turn.Economy.Campaign.FirstOpponentsOf(stage)
                : [];
    }

    private static Json Describe(Turn turn)
    {
        var won = turn.Player.Journey.StagesWon;
        var areas = turn.Economy.Campaign.Stages.GroupBy(stage => stage.Area);
        return turn.DescribeEnergy().Add(new Json
        {
            ["locations"] = new Json
            {
                ["las_vegas"] = new Json
                {
                    ["areas"] =
                    [
                        .. areas.Select(stages => (Value)new Json
                        {
                            ["status"] = stages.First().Place <= won ? "available" : "locked",
                            ["levels"] = [.. stages.Select(stage => (Value)Describe(turn, stage))],
                        }),
                    ],
                },
            },
        });
    }

    private static Json Describe(Turn turn, Stage stage)
    {
        var (journey, kinds, first) = (turn.Player.Journey, turn.Economy.Bosses.Bosses, turn.FirstOpponentsAt(stage));
        var bosses = first.Length > 0
            ? first.OrderByDescending(unit => unit.CorvanePower).Select(unit => (unit.Boss!.name, unit.Boss.rarity, unit.Boss.color))
            : stage.Bosses.Select(boss => kinds[boss]).Select(boss => (name: boss.Name, rarity: (int)boss.Rarity, color: boss.Color))
                .OrderByDescending(boss => boss.rarity);
        var tank = stage.HasTank ? journey.TankIn(stage.Area, turn.Now) : null;
        return new Json
        {
            ["area"] = stage.Area,
            ["level"] = stage.Number,
            ["status"] = stage.Place < journey.StagesWon ? "complete" : stage.Place == journey.StagesWon ? "current" : "locked",
            ["corvane_power"] = stage.Power,
            ["energy"] = stage.Energy,
            ["boss_defence"] = tank?.Left ?? 1,
            ["boss_escapes_in"] = tank?.Escapes ?? Countdown.None,
            ["strongest_bosses"] =
            [
                .. bosses.Select(boss => (Value)new Json { ["name"] = boss.name, ["rarity"] = boss.rarity, ["color"] = boss.color }),
            ],
            ["possible_loot"] =
            [
                .. stage.Loot.Select(one => one.Item).Select(item => (Value)new Json
                {
                    ["name"] = WireWords.NameOf(item),
                    ["rarity"] = turn.Economy.Items[item].Rarity,
                }),
            ],
        };
    }

    private static Json Refill(Turn turn)
    {
        var journey = turn.Player.Journey;
        var isFlask = turn.Text("currency") is Flask;
        turn.Truth = turn.DescribeEnergy();
        Refuse.If(journey.EnergyLeft(turn.MostEnergy, turn.Now) == turn.MostEnergy, "energy_full");
        turn.Player.Pay(isFlask ? E_ItemType.item_campaign_energy_flask : E_ItemType.item_gold, isFlask ? 1 : CampaignPrices.REFILL_ENERGY);
        journey.SetEnergy(missing: 0, turn.Now);
        return isFlask ? turn.DescribeEnergy().Add(new Json { [Flask] = -1 }) : turn.DescribeEnergy();
    }
}
