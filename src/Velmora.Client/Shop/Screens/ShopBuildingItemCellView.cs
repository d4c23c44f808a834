using Velmora.Art;

namespace Velmora.Managers;

/// <summary>A building for sale, or what keeps it locked.</summary>
public sealed class ShopBuildingItemCellView : Node, ICell<BuildingItemData>
{
    private static readonly Tint locked = Tint.Grey(0.8);

    private readonly Node card, lockedGroup;
    private readonly Image buildingIcon;
    private readonly Label buildingNameLabel, buildingDescriptionLabel, buildingQuantityLabel, buildingSizeLabel, lockedMessageLabel;
    private readonly TimePlate buildingTimeLabel;
    private readonly Tag itemMarkerObject;
    private readonly Button cashButton, goldButton, freeButton;

    private BuildingItemData building = null!;

    public ShopBuildingItemCellView() => Children =
    [
        card = new Node
        {
            Left = 8,
            Right = 8,
            Top = 8,
            Bottom = 8,
            Look = new SkinLook(new Skin.InnerPanel()),
            Children =
            [
                buildingNameLabel = new Label("", Letters.Name) { Left = 20, Right = 20, Top = 18, Shrinks = true },
                buildingIcon = new Image { Width = 380, Height = 250, Top = 78 },
                buildingQuantityLabel = new Label("", Letters.OnMap) { Left = 24, Top = 84 },
                buildingSizeLabel = new Label("", Letters.OnMap) { Right = 24, Top = 84 },
                buildingTimeLabel = new TimePlate { Top = 310 },
                itemMarkerObject = new Tag(p_tone: Tone.Gold) { Left = 16, Top = 250 },
                buildingDescriptionLabel = new Label("", Letters.Hint with { Size = 30 })
                {
                    Left = 22, Right = 22, Top = 362, MaxLines = 3,
                },
                cashButton = new Button { Icon = "cash", Left = 24, Right = 24, Bottom = 26, Tapped = Buy },
                goldButton = new Button(p_colour: Tone.Gold) { Left = 24, Right = 24, Bottom = 26, Tapped = Buy },
                freeButton = new Button("free") { Left = 24, Right = 24, Bottom = 26, Tapped = Buy },
                lockedGroup = new Row
                {
                    Left = 22,
                    Right = 22,
                    Bottom = 22,
                    Height = 120,
                    Gap = 14,
                    Children =
                    [
                        new Image(Pictures.Icon("lock")) { Width = 64 },
                        lockedMessageLabel = new Label("", Letters.Sentence with { Size = 30 }) { Grow = 1, Align = Align.Left, MaxLines = 3 },
                    ],
                },
            ],
        },
    ];

    public void SetData(BuildingItemData p_building)
    {
        building = p_building;
        buildingNameLabel.Text = p_building.BuildingName;
        buildingIcon.Look = new BuildingPortrait(Catalogue.FindBuilding($"{p_building.buildingType}"));
        buildingDescriptionLabel.Text = p_building.BuildingShortDescription;
        buildingTimeLabel.Text = p_building.buildTime > 0 ? Notation.SingleShortDate(p_building.buildTime) : "";
        buildingQuantityLabel.Text = p_building.maximumCopies < 1
            ? $"{p_building.currentCopies}"
            : $"{p_building.currentCopies}/{p_building.maximumCopies}";
        var cells = Footprints.SizeOf(p_building.buildingType);
        buildingSizeLabel.Text = LocalizationManager.GetKeyValue("size_tag", ("{width}", cells), ("{height}", cells));
        itemMarkerObject.Text = ShopData.IsNew(p_building.buildingType) ? LocalizationManager.GetKeyValue("new_upper") : "";
        var isLocked = ShowLock(
            p_building.LockMessage ?? (p_building.IsSoldOut ? LocalizationManager.GetKeyValue("shop_enough_buildings") : ""));
        cashButton.Name = goldButton.Name = freeButton.Name = $"buy_{p_building.buildingType}";
        cashButton.Text = Notation.SpacedNumber(p_building.cash);
        goldButton.Price = p_building.gold;
        cashButton.IsActive = !isLocked && p_building.cash > 0;
        goldButton.IsActive = !isLocked && p_building is { cash: < 1, gold: > 0 };
        freeButton.IsActive = !isLocked && p_building is { cash: < 1, gold: < 1 };
    }

    private bool ShowLock(string p_message)
    {
        var isLocked = p_message.Length > 0;
        lockedMessageLabel.Text = p_message;
        lockedGroup.IsActive = isLocked;
        buildingIcon.Tint = isLocked ? locked : null;
        return isLocked;
    }

    private void Buy() => BuildingPurchase.Begin(building);
}
