using System.Globalization;

namespace Velmora.Managers.Crimes;

/// <summary>Something that can be found, and how often at each of the levels shown.</summary>
public sealed class LootPerLevelCellView : Node
{
    public const double ITEM_WIDTH = 300;

    private readonly Label itemNameLabel;
    private readonly Image itemIconImage;
    private readonly StarRow starsGroup;
    private readonly LootAtLevel[] levels;

    public LootPerLevelCellView()
    {
        levels = [.. Enumerable.Range(0, LootPerLevelScreenManager.COLUMNS).Select(_ => new LootAtLevel())];
        Children =
        [
            new ListRow { Top = 4, Bottom = 4 },
            new Row
            {
                Left = 16,
                Right = 16,
                Top = 16,
                Bottom = 16,
                Gap = 12,
                Children =
                [
                    new Node
                    {
                        Width = ITEM_WIDTH,
                        Children =
                        [
                            itemIconImage = new Image { Width = 104, Top = 0 },
                            itemNameLabel = new Label("", Letters.SmallName with { Size = 32 }) { Left = 0, Right = 0, Top = 108, Shrinks = true },
                            starsGroup = new StarRow { Bottom = 4 },
                        ],
                    },
                    .. levels,
                ],
            },
        ];
    }

    public void SetData(LootPerLevelCellViewData p_loot, BaseCrimesBuildingManager p_building, int p_firstLevel)
    {
        itemNameLabel.Text = LocalizationManager.GetKeyValue($"{p_loot.itemType}");
        itemIconImage.Look = GameLocalDatabase.GetItemSprite(p_loot.itemType);
        starsGroup.Earned = p_loot.itemRarity;
        foreach (var (i, column) in levels.Index())
        {
            column.Show(p_loot, p_building, p_firstLevel + i);
        }
    }

    private sealed class LootAtLevel : Node
    {
        private readonly Label chance, requirement;

        public LootAtLevel()
        {
            Grow = 1;
            Children =
            [
                chance = new Label("", Letters.Number) { Left = 8, Right = 8, Shrinks = true },
                requirement = new Label("", Letters.Hint with { Size = 28 }) { Left = 8, Right = 8 },
            ];
        }

        public void Show(LootPerLevelCellViewData p_loot, BaseCrimesBuildingManager p_building, int p_level)
        {
            var isKnown = p_level >= p_loot.itemUnlockLevel;
            (chance.IsActive, requirement.IsActive) = (isKnown, !isKnown);
            chance.Text = isKnown ? string.Create(CultureInfo.InvariantCulture, $"{p_loot.itemChanceList[p_level - 1]:F}%") : "";
            requirement.Text =
                $"{p_building.BuildingNameCapital}\n{LocalizationManager.GetKeyValue("level")} {p_loot.itemUnlockLevel}";
            Look = p_level == p_building.currentLevel ? new SkinLook(new Skin.Row(true)) : new SkinLook(new Skin.Well());
        }
    }
}
