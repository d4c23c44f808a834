namespace Velmora.Managers;

public sealed partial class AssignGangsterScreenManager
{
    public AssignGangsterScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1160,
            Height = 1560,
            Children =
            [
                new Label(
                    LocalizationManager.GetMarkedValue("assign_gangster_info", ("{corvane_power_amount}", LeastPower)), Letters.Sentence with { Size = 36 })
                {
                    Top = 110, Width = 1000,
                },
                scroller = new AssignGangsterScroller { Left = 30, Right = 30, Top = 240, Bottom = 350, Chosen = Choose },
                youHaveNoFriendsMessage = new EmptyListHint("assign_gangster_no_friends", "heart") { Top = 460 },
                loaderIcon = new RequestLoader { Top = 600, Ask = () => GameManager.API.FriendsOverview(), IsKnown = () => isKnown },
                new Row
                {
                    Left = 40,
                    Right = 40,
                    Bottom = 40,
                    Height = 270,
                    Gap = 30,
                    Children =
                    [
                        Way("assign_gangster_hire_info", hireButton = new Button("assign_gangster_hire", Tone.Gold) { Asks = Hire }),
                        Way("assign_gangster_recruit_info", new Button("assign_gangster_recruit") { Tapped = CommunicationScreenManager.OpenFriendsTab }),
                    ],
                },
                new TitleRibbon("assign_gangster_title"),
                new CloseButton(),
            ],
        };
    }

    /// <summary>How else one finds somebody.</summary>
    private static InnerPanel Way(string p_key, Button p_button)
    {
        (p_button.Left, p_button.Right, p_button.Bottom) = (24, 24, 24);
        return new InnerPanel
        {
            Grow = 1, Height = 270, Children = [new LocalizeString(p_key, Letters.Hint) { Left = 24, Right = 24, Top = 22, MaxLines = 2 }, p_button],
        };
    }
}
