namespace Velmora.Managers;

public sealed partial class CollectionScreenManager
{
    private static readonly TextStyle headline = Letters.SmallName with { Colour = Skin.Glass.DimText };

    public CollectionScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut, p_span: 4)
    {
        screenRectangle = new CollectionFrame
        {
            Content =
            [
                filterTabs = new TabBar([.. Enum.GetNames<E_CollectionFilter>().Select(filter => $"collection_{filter}")])
                {
                    Left = 36, Right = 36, Top = 100, Changed = _ => DisplayItems(),
                },
                new Row
                {
                    Left = 40,
                    Right = 40,
                    Top = 200,
                    Height = 64,
                    Gap = 24,
                    Children =
                    [
                        new LocalizeString("collection_collected", headline),
                        collectedBar = new ProgressBar(Palette.Gold) { Grow = 1, Height = 44 },
                        new LocalizeString("collection_sort_by", headline),
                        new TweenButton
                        {
                            Name = "sort",
                            Width = 270,
                            Height = 64,
                            Look = new SkinLook(new Skin.Plate(Skin.Glass.BrightEdge)),
                            Tapped = SortDifferently,
                            Children =
                            [
                                sortingLabel = new Label("", Letters.SmallName) { Left = 22, Right = 60, Align = Align.Left, Shrinks = true },
                                new Image(Pictures.Icon("arrow")) { Right = 14, Width = 40, Turn = 90 },
                            ],
                        },
                    ],
                },
                scroller = new CollectionScroller { Left = 26, Right = 26, Top = 284, Bottom = 160, Selected = SetSelectedItem },
                emptyLabel = new Label("", Letters.Message) { Width = 800, IsTouchable = false },
                loadingDataBlocker = new RequestLoader
                {
                    Ask = () => GameManager.API.CollectionOf(Collection), IsKnown = () => Collection.Collection.Count > 0,
                },
                moreButton = new Button(p_colour: Tone.Gold) { Name = "more", Bottom = 28, Width = 560, Tapped = OpenSource },
                screenTitleText = new TitleRibbon(),
            ],
        };
    }
}
