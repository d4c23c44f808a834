namespace Velmora.Managers;

public sealed partial class PlayerInfoUIManager
{
    private const double FIRST_LINE = 20;
    private const double SECOND_LINE = 130;
    private const double COUNTER_HEIGHT = 58;

    public PlayerInfoUIManager()
    {
        (Top, Height) = (0, 200);
        Children =
        [
            avatarFrame = new ProfileUIFrameViewManager(p_isSelfPlayersFrame: true)
            {
                Name = "profile",
                Left = 24,
                Top = FIRST_LINE,
                Tapped = PlayerProfileButton,
            },
            new Node
            {
                Left = 194,
                Top = FIRST_LINE,
                Width = 326,
                Height = 58,
                Look = new SkinLook(new Skin.CounterPlate()),
                Children =
                [
                    usernameLabel = new Label("", Letters.Name with { Size = 42, Colour = Palette.PaleGold })
                    {
                        Left = 20, Right = 20, Align = Align.Left, Shrinks = true, IsPlain = true,
                    },
                ],
            },
            corvanePowerPanelButton = new TweenButton
            {
                Name = "power",
                Left = 194,
                Top = FIRST_LINE + 64,
                Width = 326,
                Height = 38,
                animationTargetScale = 0.96,
                Look = new SkinLook(new Skin.Plate(Skin.Glass.Edge)),
                Tapped = () => ScreensManager.Instance.ShowScreen(E_ScreenName.CorvanePowerOverview),
                Children =
                [
                    new Image(Pictures.Icon("power")) { Left = 10, Width = 30 },
                    new ResourceRollAnimation(E_ResourceType.CorvanePower, E_ValueTrimType.None)
                    {
                        Left = 52, Right = 20, Shrinks = true, Style = Letters.SmallNumber,
                    },
                ],
            },
            new Row
            {
                Left = 558,
                Right = 20,
                Top = FIRST_LINE,
                Height = COUNTER_HEIGHT,
                Gap = 24,
                Children =
                [
                    Explained(E_ItemType.item_cash, cash = new ResourceCounter(E_ResourceType.Cash, "cash")
                    {
                        Shop = E_ScreenName.ShopResourcesTab,
                    }),
                    goldResourceButton = new TweenButton
                    {
                        Grow = 1,
                        animationTargetScale = 0.96,
                        Tapped = OnBuyGoldSelected,
                        Children =
                        [
                            gold = new ResourceCounter(E_ResourceType.Gold, "gold") { Shop = E_ScreenName.ShopGoldTab },
                            new Node
                            {
                                Mask = Mask.Box,
                                IsTouchable = false,
                                Children = [goldBarShine = new ShineEffect { Left = 0 }],
                            },
                        ],
                    },
                ],
            },
            new Row
            {
                Left = 214,
                Right = 20,
                Top = SECOND_LINE,
                Height = COUNTER_HEIGHT,
                Gap = 24,
                Children =
                [
                    Explained(E_ItemType.item_weed, weed = Counter(E_ResourceType.Weed, "weed")),
                    concreteBox = Explained(E_ItemType.item_concrete, concrete = Counter(E_ResourceType.Concrete, "concrete")),
                    steelBox = Explained(E_ItemType.item_steel, steel = Counter(E_ResourceType.Steel, "steel")),
                    researchPointsBox = Explained(
                        E_ItemType.item_research_points,
                        researchPoints = Counter(E_ResourceType.ResearchPoints, "research_points")),
                ],
            },
        ];
        playerLevel = new FlyingTarget(avatarFrame);
        researchPointsBox.IsActive = false;
    }

    private static ResourceCounter Counter(E_ResourceType p_resourceType, string p_icon) =>
        new(p_resourceType, p_icon, E_ValueTrimType.Over1M);

    /// <summary>A counter that explains itself when it is tapped.</summary>
    private static TweenButton Explained(E_ItemType p_resource, ResourceCounter p_counter) => new()
    {
        Name = $"{p_resource}",
        Grow = 1,
        animationTargetScale = 0.96,
        Tapped = () => DisplayResourceToolTip(p_resource, p_counter),
        Children = [p_counter],
    };
}
