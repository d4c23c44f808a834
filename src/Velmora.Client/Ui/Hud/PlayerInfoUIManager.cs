namespace Velmora.Managers;

/// <summary>The bar at the top: who the player is, how strong, and how rich.</summary>
public sealed partial class PlayerInfoUIManager : Node
{
    public readonly ResourceCounter cash, gold, weed, concrete, steel, researchPoints;

    private readonly Node concreteBox, steelBox, researchPointsBox;
    private readonly ProfileUIFrameViewManager avatarFrame;
    private readonly TweenButton corvanePowerPanelButton, goldResourceButton;
    private readonly FlyingTarget playerLevel;
    private readonly Label usernameLabel;
    private readonly ShineEffect goldBarShine;

    private int level;

    public static PlayerInfoUIManager Instance { get; private set; } = null!;

    /// <summary>The player's picture always stays.</summary>
    public void ShowBelongings(bool p_state)
    {
        foreach (var part in Children.Where(part => part != avatarFrame))
        {
            part.IsActive = p_state;
        }
    }

    protected override void OnCreated()
    {
        Instance = this;
        WhileAlive(GameAPI.OnUserDataReceived, UpdatePlayer);
        WhileAlive(GameAPI.OnUsernameAnswered, _ => UpdatePlayer());
        WhileAlive(GameAPI.OnUserBuildingsDataReceived, UpdateCity);
        WhileAlive(BuilderSystem.OnBuildingGrown, OnBuildingGrown);
        WhileAlive(LocalizationManager.OnLanguageDataUpdated, ShowLevel);
        WhileAlive(TutorialManager.OnMainTutorialStepChange, ShowWhatIsKnown);
        WhileAlive(SideBarTopRightManager.OnSaleStarts, ShowSale);
        WhileAlive(SideBarTopRightManager.OnSaleFinished, ShowSale);
    }

    protected override void OnStarted()
    {
        UpdatePlayer();
        ShowSale();
    }

    private void UpdatePlayer()
    {
        usernameLabel.Text = SharedData.username;
        ShowWhatIsKnown();
    }

    /// <summary>Newcomers don't build with steel and concrete yet, and have somebody who leads them to everything else.</summary>
    private void ShowWhatIsKnown()
    {
        var isKnown = TutorialManager.isMainTutorialCompleted;
        concreteBox.IsVisible = steelBox.IsVisible = isKnown;
        avatarFrame.IsInteractable = corvanePowerPanelButton.IsInteractable = goldResourceButton.IsInteractable = isKnown;
    }

    private void UpdateCity(JSONNode p_reply)
    {
        researchPointsBox.IsActive = false;
        foreach (var building in p_reply["buildings"])
        {
            Note(WireWords.Read<E_EmpireBuildingType>(building["type"]), building["level"]);
        }
    }

    private void OnBuildingGrown(BaseBuilding p_building)
    {
        Note(p_building.buildingType, p_building.BuildingLevel);
        if (p_building.buildingType == E_EmpireBuildingType.headquarter)
        {
            playerLevel.Land();
        }
    }

    /// <summary>
    /// The headquarters decides what a player may build, so its level is the player's. Research points mean nothing before
    /// there is a lab.
    /// </summary>
    private void Note(E_EmpireBuildingType p_type, int p_level)
    {
        if (p_type == E_EmpireBuildingType.headquarter)
        {
            level = p_level;
            ShowLevel();
        }
        else if (p_type == E_EmpireBuildingType.research_lab)
        {
            researchPointsBox.IsActive = true;
        }
    }

    private void ShowLevel() =>
        avatarFrame.Level = level > 0 ? LocalizationManager.GetKeyValue("player_level", ("{level}", level)) : "";

    private void ShowSale()
    {
        if (SharedData.IsSaleActive)
        {
            goldBarShine.Init(p_finalAnchorPos: 334);
        }
        else
        {
            goldBarShine.StopSequence();
        }
    }

    /// <summary>The own one, whomever the player has looked up before.</summary>
    private static void PlayerProfileButton()
    {
        SharedData.playerData.currentProfileRequested = "";
        HudShortcut.Open(E_ScreenName.PlayerProfile);
    }

    private static void OnBuyGoldSelected() => HudShortcut.Open(E_ScreenName.ShopGoldTab);

    private static void DisplayResourceToolTip(E_ItemType p_resource, Node p_anchor) =>
        TooltipManager.Instance.ShowTooltip(LocalizationManager.GetItemDescription(p_resource), p_anchor, p_width: 500);
}
