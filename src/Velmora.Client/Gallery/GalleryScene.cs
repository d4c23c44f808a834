namespace Velmora.Gallery;

/// <summary>
/// Everything that screens are made of, at work: where a newcomer learns the engine and everyone checks looks. Each page is
/// a file that shows how its things are written.
/// </summary>
public sealed class GalleryScene : Scene
{
    private const double PagesTop = 288;
    private const double PagesBottom = 52;

    private static readonly Func<Page>[] Kinds =
    [
        () => new ButtonsPage(), () => new PanelsPage(), () => new CardsPage(), () => new TextPage(), () => new MotionPage(),
        () => new SoundsPage(), () => new TrialsPage(), () => new FightsPage(),
    ];

    private readonly Page[] _pages = [.. Kinds.Select(create => create())];
    private readonly TabBar _tabs;

    public GalleryScene()
    {
        Look = new SkinLook(new Skin.NightSky());
        Children =
        [
            new Panel
            {
                Left = 24,
                Right = 24,
                Top = 92,
                Bottom = 30,
                Children =
                [
                    new TitleRibbon(Say("Gallery")),
                    _tabs = new TabBar([.. _pages.Select(page => Say(page.Title))])
                    {
                        Left = 36,
                        Right = 36,
                        Top = 104,
                        Changed = page => Page = page,
                    },
                ],
            },
            .. _pages,
        ];
        foreach (var page in _pages)
        {
            (page.Left, page.Right, page.Top, page.Bottom) = (44, 44, PagesTop, PagesBottom);
        }

        Page = 0;
    }

    /// <summary>How many there are.</summary>
    public static int Pages => Kinds.Length;

    public string Title => _pages[Page].Title;

    /// <summary>Which page is open.</summary>
    public int Page
    {
        get => _tabs.Chosen;
        set
        {
            _tabs.Chosen = value;
            foreach (var (i, page) in _pages.Index())
            {
                page.IsActive = i == value;
            }
        }
    }

    /// <summary>How high the screen must be to show the whole page.</summary>
    public double FullHeight => _pages[Page].FullHeight + PagesTop + PagesBottom;

    /// <summary>Widgets look their texts up. Here a text is its own key.</summary>
    internal static string Say(string text)
    {
        var texts = LocalizationManager.CurrentLanguageData ?? new Dictionary<string, string>();
        if (!texts.ContainsKey(text))
        {
            LocalizationManager.CurrentLanguageData = new Dictionary<string, string>(texts) { [text] = text };
        }

        return text;
    }
}
