using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class LibraryScreenManager
{
    /// <summary>How far the columns of chairs are from the middle.</summary>
    private const double COLUMN = 300;

    public LibraryScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        gangsterItems = [Chair(1, -COLUMN, 380), Chair(2, -COLUMN, 660), Chair(3, COLUMN, 380), Chair(4, COLUMN, 660)];
        screenRectangle = new Node
        {
            Children =
            [
                .. Room(
                    new Backdrop(Pictures.Place(ReadingRoom.View), Pictures.Place(ReadingRoom.Stacks)),
                    "library_building_name_capital",
                    new ResourceCounter(E_ResourceType.Gold, "gold") { Shop = E_ScreenName.ShopGoldTab }),
                new Image(new CentredLook(ReadingRoom.Moon)) { X = 66, Top = 340 - CentredLook.BREADTH / 2, IsTouchable = false },
                new Panel
                {
                    Left = 24,
                    Right = 24,
                    Top = 740,
                    Height = 320,
                    Children =
                    [
                        new Label(LocalizationManager.GetMarkedValue("library_screen_info"), Letters.Sentence with { Size = 36 }) { Top = 36, Width = 1060 },
                        new Row
                        {
                            Left = 40,
                            Right = 40,
                            Bottom = 36,
                            Gap = 24,
                            Children =
                            [
                                new Image(GameLocalDatabase.GetItemSprite(E_ItemType.item_book_rare)) { Width = 96 },
                                new Column
                                {
                                    Grow = 1,
                                    Gap = 4,
                                    Children =
                                    [
                                        booksLabel = new Label("", Letters.Name with { Size = 46 }) { Left = 0, Right = 0, Align = Align.Left },
                                        timerLabel = new Label("", Letters.Hint) { Left = 0, Right = 0, Align = Align.Left, Shrinks = true },
                                    ],
                                },
                                skipButton = new Button("finish_now", Tone.Gold) { Width = 470, Tapped = SkipTimePressed },
                            ],
                        },
                    ],
                },
                loaderObject = new RequestLoader
                {
                    Top = 1440, Ask = () => GameManager.API.FriendsBuilding(), IsKnown = () => hierarchyTree!.IsActive,
                },
                hierarchyTree = new Node
                {
                    Top = 1140,
                    Height = 900,
                    Width = 1180,
                    Children =
                    [
                        Line(0, 200, 6, 94), Line(0, 290, (2 * COLUMN) + 6, 6), Line(-COLUMN, 290, 6, 372), Line(COLUMN, 290, 6, 372),
                        ownGangsterItem = new LibraryGangsterItemManager { Top = 0, Tapped = () => PlayerProfileScreenManager.Open(SharedData.username) },
                        .. gangsterItems,
                    ],
                },
            ],
        };
    }

    private static Node Line(double p_x, double p_top, double p_width, double p_height) => new()
    {
        X = p_x, Top = p_top, Width = p_width, Height = p_height, Look = new Fill(Skin.Glass.BrightEdge),
    };

    private LibraryGangsterItemManager Chair(int p_position, double p_x, double p_top) => new()
    {
        Name = $"chair_{p_position}", X = p_x, Top = p_top, Tapped = () => ItemClicked(p_position),
    };
}
