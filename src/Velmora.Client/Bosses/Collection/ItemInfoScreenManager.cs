namespace Velmora.Managers;

/// <summary>One of the player's own: how strong, how healthy, and how far from the next level.</summary>
public sealed class ItemInfoScreenManager : BaseScreenManager
{
    private readonly TitleRibbon panelTitleText;
    private readonly BossCard card;
    private readonly Tag rarityTag;
    private readonly ProgressBar experienceBar, healthBar;
    private readonly Label experienceText, healthStatusTitleText;
    private readonly ValueRow corvanePower, attackPower, defensePower;
    private readonly Button upgradeButton, viewInRepairAreaButton;

    public ItemInfoScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new FittedPanel
        {
            Width = 1060,
            Children =
            [
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(60, 124, 60, 50),
                    Gap = 18,
                    Children =
                    [
                        card = new BossCard(p_width: 420) { IsTouchable = false },
                        rarityTag = new Tag(),
                        experienceText = new Label("", Letters.Sentence with { Size = 34 }) { Width = 900 },
                        experienceBar = new ProgressBar(Palette.Gold) { Left = 0, Right = 0, Height = 46 },
                        corvanePower = new ValueRow("power_overview_total", "power") { Left = 0, Right = 0 },
                        attackPower = new ValueRow("boss_attack", "duel") { Left = 0, Right = 0 },
                        defensePower = new ValueRow("boss_defence", "shield") { Left = 0, Right = 0 },
                        healthStatusTitleText = new Label("", Letters.Hint),
                        healthBar = new ProgressBar(Palette.Green) { Left = 0, Right = 0, Height = 46 },
                        new Row
                        {
                            Gap = 30,
                            Children =
                            [
                                viewInRepairAreaButton = new Button(p_colour: Tone.Blue)
                                {
                                    Width = 440, Tapped = ViewInHospitalButtonClicked,
                                },
                                upgradeButton = new Button("item_upgrade_open")
                                {
                                    Width = 440, Tapped = () => ScreensManager.Instance.ShowScreen(E_ScreenName.ItemUpgrade),
                                },
                            ],
                        },
                    ],
                },
                panelTitleText = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }

    private static ItemCollected Item => SharedData.currentCollection.selectedItem;

    private static bool IsWeapon => Item.Type is E_CollectionType.Weapons;

    protected override void OnShown() => DisplayScreenData();

    protected override void OnReturned() => DisplayScreenData();

    private void DisplayScreenData()
    {
        panelTitleText.Text = Item.Title;
        card.Display(Item.Face, Item.Title, Item.level, Item.rarity);
        rarityTag.Tone = Skin.ToneColours.OfRarity(Item.rarity);
        rarityTag.Text = LocalizationManager.GetKeyValue($"{(E_RarityType)Item.rarity}");
        experienceText.Text = Item.IsAtLastLevel
            ? LocalizationManager.GetKeyValue("item_at_last_level", ("{name}", Item.Title))
            : LocalizationManager.GetMarkedValue(
                "boss_stats_required_exp_new",
                ("{required_experience}", Notation.SpacedNumber(Item.level_up_required)),
                ("{level}", Item.level + 1));
        experienceBar.Share = Item.NormalizedExperienceProgress;
        experienceBar.IsActive = upgradeButton.IsActive = !Item.IsAtLastLevel;
        corvanePower.Text = Notation.SpacedNumber(Item.Power);
        attackPower.Text = Notation.SpacedNumber(Item.attack);
        defensePower.Text = Notation.SpacedNumber(Item.defence);
        healthStatusTitleText.Text = LocalizationManager.GetKeyValue(IsWeapon ? "weapon_info_weapon_status" : "boss_info_health_status");
        healthBar.Share = (double)Item.defence_health / Math.Max(1, Item.defence);
        healthBar.Text = $"{Notation.SpacedNumber(Item.defence_health)} / {Notation.SpacedNumber(Item.defence)}";
        viewInRepairAreaButton.Text = LocalizationManager.GetKeyValue(IsWeapon ? "weapon_info_view_in_gun_repair_shop" : "boss_info_view_in_hospital");
        viewInRepairAreaButton.IsInteractable = Item.defence_health < Item.defence;
    }

    private static void ViewInHospitalButtonClicked()
    {
        var (place, damaged, notBuilt) = IsWeapon
            ? (E_EmpireBuildingType.weapon_repair_shop, E_simpleDialogType.DamagedWeapon, E_simpleDialogType.WeaponRepairShopNotBuilt)
            : (E_EmpireBuildingType.hospital, E_simpleDialogType.DamagedBoss, E_simpleDialogType.HospitalNotBuilt);
        ScreensManager.Instance.ShowSimpleDialog(BuilderSystem.Instance.GetHighestLevel(place) > 0 ? damaged : notBuilt);
    }
}
