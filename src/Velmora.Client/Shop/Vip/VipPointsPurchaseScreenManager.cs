namespace Velmora.Managers;

/// <summary>VIP points for gold. If they bring a new level, the player goes back to where it is celebrated.</summary>
public sealed class VipPointsPurchaseScreenManager : BaseScreenManager
{
    private static readonly Tone[] tones = [Tone.Blue, Tone.Violet, Tone.Gold];

    private readonly VipPointsBar pointsBar;
    private readonly Tag tagLevelText;
    private readonly FlyingTarget vipIcon;

    public VipPointsPurchaseScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        Image icon;
        screenRectangle = new Panel
        {
            Width = 1160,
            Height = 880,
            Children =
            [
                new TitleRibbon("vip_points_purchase_title"),
                icon = new Image(Pictures.Icon("vip_points")) { Left = 60, Width = 110, Top = 110 },
                pointsBar = new VipPointsBar { Left = 190, Top = 132, Width = 800, Height = 64 },
                tagLevelText = new Tag(p_tone: Tone.Violet) { X = 495, Top = 140 },
                new Row
                {
                    Left = 44,
                    Right = 44,
                    Bottom = 50,
                    Height = 540,
                    Gap = 24,
                    Children = [.. VipPoints.Packs.Select((pack, i) => Pack(i, pack.Points, pack.Gold))],
                },
                new CloseButton(),
            ],
        };
        vipIcon = new FlyingTarget(icon);
    }

    protected override void OnCreated() => WhileAlive(GameAPI.onVipInfoReceived, FollowPoints);

    protected override void OnShown()
    {
        pointsBar.Empty();
        FollowPoints();
    }

    private Node Pack(int p_index, int p_points, int p_gold)
    {
        Node pictures;
        return new Node
        {
            Grow = 1,
            Look = new SkinLook(new Skin.Slot(tones[p_index])),
            Children =
            [
                pictures = new Node
                {
                    Height = 260,
                    Top = 40,
                    Children =
                    [
                        .. Enumerable.Range(0, p_index + 1).Select(i => new Image(Pictures.Icon("vip_points"))
                        {
                            Width = 190, Top = 20 + 14 * (i % 2), X = (i - p_index / 2.0) * 70,
                        }),
                    ],
                },
                new Label($"+{Notation.SpacedNumber(p_points)}", Letters.Title) { Top = 300 },
                new Button(p_colour: Tone.Gold)
                {
                    Name = $"buy_{p_points}", Left = 20, Right = 20, Bottom = 24, Price = p_gold, Asks = () => Buy(p_points, p_gold, pictures!),
                },
            ],
        };
    }

    private WssRequest? Buy(int p_points, int p_gold, Node p_place)
    {
        if (!SharedData.resourcesData.CanPayGold(p_gold))
        {
            return null;
        }

        return GameManager.API.VIPPointsBuy(p_points, () =>
        {
            var canvas = MasterCanvasManager.Instance;
            canvas.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue("vip_points_added", ("{num}", Notation.SpacedNumber(p_points))), Pictures.Icon("vip_points"));
            if (isScreenOpen)
            {
                canvas.dynamicFlyingItems.ShowFlyingIconUI(Pictures.Icon("vip_points"), p_quantity: 3, p_place, vipIcon);
            }
        });
    }

    private void FollowPoints()
    {
        if (isScreenOpen)
        {
            tagLevelText.Text = $"{LocalizationManager.GetKeyValue("vip_upper")} {SharedData.vipInfo.Level}";
            pointsBar.FollowPoints(() =>
            {
                if (ScreensManager.Instance.CurrentScreen == this)
                {
                    ScreensManager.Instance.CloseCurrentScreen();
                }
            });
        }
    }
}
