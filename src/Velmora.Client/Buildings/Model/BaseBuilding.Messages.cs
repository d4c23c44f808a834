namespace Velmora.Data;

/// <summary>What the server tells of a building, and what the player wants from it.</summary>
public sealed partial class BaseBuilding
{
    /// <summary>More are neither shown nor tested.</summary>
    public const int MOST_REQUIREMENTS = 2;

    /// <summary>What the player last wanted from it.</summary>
    public WssRequest? Wish
    {
        private get;
        set
        {
            field = value;
            OnChanged.Raise();
        }
    }

    /// <summary>
    /// The server hasn't said yet what becomes of the last wish. Until then it takes no other, so two quick taps do a thing
    /// once.
    /// </summary>
    public bool IsBusy => Wish is { IsOver: false };

    /// <summary>Where it was last moved. Until the server has heard of it, it may still say where it stood before.</summary>
    public WssRequest? Move { private get; set; }

    /// <summary>The player has chosen its place, and there it will be built.</summary>
    public void Place(GridPosition p_corner) => (GridPosition, BuildingLevel) = (p_corner, 0);

    /// <summary>Takes over whatever a message says about it. What it leaves out stays as it is.</summary>
    public void Read(JSONNode p_news)
    {
        var (oldLevel, oldPower) = (BuildingLevel, CurrentLevel.CorvanePower);
        ReadLevel(p_news);
        ReadUpgradeInfo(p_news["upgrade_info"]);
        ReadTimers(p_news);
        ReadPlace(p_news);
        Take(p_news["sell_cash"], price => (buildingSellPrice, buildingSellCurrency) = (price, E_CurrencyType.cash));
        Take(p_news["sell_gold"], price => (buildingSellPrice, buildingSellCurrency) = (price, E_CurrencyType.gold));
        ReadStorage(p_news);
        Take(p_news["daily_books"], books => dailyBooks = books);
        if (p_news["type"].Exists)
        {
            IsBuildingSleeping = p_news["building_sleeping"] == 1;
        }

        if (p_news["produce_item"].Exists)
        {
            produceItem = p_news["produce_item"];
        }

        Take(p_news["produce_amount"], amount => produceAmount = amount);
        Take(p_news["research_extra"], extra =>
            SharedData.researchesDatabase.SetBuildingResearchInfo(buildingType, extra));
        OnChanged.Raise();
        if (p_news["produced"] > 0)
        {
            OnCollected.Raise(p_news["produced"]);
        }

        if (oldLevel >= 0 && BuildingLevel > oldLevel)
        {
            OnLevelReached.Raise(CurrentLevel.CorvanePower - oldPower);
            BuilderSystem.OnBuildingGrown.Raise(this);
        }
    }

    /// <summary>Of somebody else's building one knows what can be seen from the street. Homes differ by where they stand.</summary>
    public void InitSimplifiedData(JSONNode p_record)
    {
        ReadLevel(p_record);
        ReadPlace(p_record);
        buildingId = Math.Abs(GridPosition.xPos * 5 + GridPosition.yPos * 3);
        produceTimer.TimeLeft = p_record["producing"] is { Exists: true } producing && producing == 0 ? -1 : 1;
    }

    /// <summary>What a mansion or an armoury holds, also from a message about somebody in it.</summary>
    public void ReadStorage(JSONNode p_news)
    {
        Take(p_news[$"{Collection}_collected"], amount => collectedValue = amount);
        Take(p_news[$"{Collection}_duplicate"], amount => duplicateValue = amount);
        Take(p_news[$"{Collection}_power"], power => collectionPower = power);
    }

    /// <summary>One more has come to a mansion or an armoury.</summary>
    public void ModifyStorageData(bool p_isFirstOfItsKind)
    {
        _ = p_isFirstOfItsKind ? collectedValue++ : duplicateValue++;
        OnChanged.Raise();
    }

    /// <summary>The clan has made the upgrade shorter.</summary>
    public void TakeHelp(int p_timeLeft)
    {
        upgradeTimer.TimeLeft = p_timeLeft;
        OnChanged.Raise();
    }

    public void UpgradeStart()
    {
        if (CanUpgrade)
        {
            GameManager.API.BuildingUpgrade(this);
        }
    }

    public void UpgradeCancel()
    {
        if (IsUpgrading)
        {
            GameManager.API.BuildingUpgradeCancel(this);
        }
    }

    /// <summary>Ends the running upgrade for gold, or does a whole one at once.</summary>
    public void UpgradeInstant()
    {
        if (IsUpgrading || CanUpgrade)
        {
            GameManager.API.BuildingUpgradeInstant(this);
        }
    }

    public void Produce(int p_minutes)
    {
        if (!IsProducing)
        {
            GameManager.API.BuildingProduce(this, p_minutes);
        }
    }

    public void ProduceCancel()
    {
        if (IsProducing)
        {
            GameManager.API.BuildingProduceCancel(this);
        }
    }

    public void ProduceInstant()
    {
        if (IsProducing)
        {
            GameManager.API.BuildingProduceInstant(this);
        }
    }

    /// <summary>It was given up.</summary>
    public void EndUpgrade()
    {
        upgradeTimer.TimeLeft = -1;
        OnChanged.Raise();
    }

    /// <summary>What finishing at once costs now. Nobody is kept waiting for the buildings that he is shown.</summary>
    public int UpgradeGoldCost => BuildingLevel == 0 && buildingType.IsShownToNewcomers && !TutorialManager.isMainTutorialCompleted
        ? 0
        : ResourcesData.FinishCost(IsUpgrading ? UpgradeTime : upgradeTimeRequired);

    private static void Take(JSONNode p_value, Action<int> p_set)
    {
        if (p_value.Exists)
        {
            p_set(p_value);
        }
    }

    private void ReadLevel(JSONNode p_news)
    {
        Take(p_news["level"], level => BuildingLevel = level);
        if (p_news["current_level"] is { Exists: true } current)
        {
            (CurrentLevel, NextLevel) = (new(current), new(p_news["next_level"]));
        }
    }

    private void ReadUpgradeInfo(JSONNode p_info)
    {
        if (!p_info.Exists)
        {
            return;
        }

        (upgradeCashRequired, upgradeSteelRequired) = (p_info["cash"], p_info["steel"]);
        (upgradeConcreteRequired, upgradeTimeRequired) = (p_info["concrete"], p_info["time"]);
        upgradeRequirementList =
            [.. p_info["requirements"].Members.Take(MOST_REQUIREMENTS).Select(member => new UpgradeRequirement(member.Name, member.Value))];
    }

    private void ReadTimers(JSONNode p_news)
    {
        Take(p_news["upgrade_time_left"], left => upgradeTimer.TimeLeft = left);
        Take(p_news["can_request_help"], flag => CanRequestHelp = flag == 1);
        Take(p_news["produce_type"], minutes => produceType = minutes);
        Take(p_news["produce_time_left"], left => produceTimer.TimeLeft = left);
        Take(p_news["next_sell"], left => sellTimer.TimeLeft = left);
        Take(p_news["next_produce"], left => sellTimer.TimeLeft = left);
        Take(p_news["city_block"], cash => stock = cash);
        Take(p_news["casino_produce"], chips => stock = chips);
    }

    private void ReadPlace(JSONNode p_news)
    {
        Take(p_news["id"], id => buildingId = id);
        if (p_news["x"].Exists && Move is not { IsOver: false })
        {
            GridPosition = new(p_news["x"], p_news["y"]);
        }
    }
}
