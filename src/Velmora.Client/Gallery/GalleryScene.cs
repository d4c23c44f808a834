namespace Velmora.Gallery;

/// <summary>
/// Everything that screens are made of, at work: where a newcomer learns the engine and everyone checks looks. Each page is
/// a file that shows how its things are written.
/// </summary>
public sealed class GalleryScene : Scene
{
    private const double PAGES_TOP = 288;
    private const double PAGES_BOTTOM = 52;

    private static readonly Func<Page>[] kinds =
    [
        () => new ButtonsPage(), () => new PanelsPage(), () => new CardsPage(), () => new TextPage(), () => new MotionPage(),
        () => new SoundsPage(), () => new TrialsPage(), () => new FightsPage(),
    ];

    private readonly Page[] pages = [.. kinds.Select(create => create())];
    private readonly TabBar tabs;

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
                    tabs = new TabBar([.. pages.Select(page => Say(page.Title))])
                    {
                        Left = 36,
                        Right = 36,
                        Top = 104,
                        Changed = page => Page = page,
                    },
                ],
            },
            .. pages,
        ];
        foreach (var page in pages)
        {
            (page.Left, page.Right, page.Top, page.Bottom) = (44, 44, PAGES_TOP, PAGES_BOTTOM);
        }

        Page = 0;
    }

    /// <summary>How many there are.</summary>
    public static int Pages => kinds.Length;

    public string Title => pages[Page].Title;

    /// <summary>Which page is open.</summary>
    public int Page
    {
        get => tabs.Chosen;
        set
        {
            tabs.Chosen = value;
            foreach (var (i, page) in pages.Index())
            {
                page.IsActive = i == value;
            }
        }
    }

    /// <summary>How high the screen must be to show the whole page.</summary>
    public double FullHeight => pages[Page].FullHeight + PAGES_TOP + PAGES_BOTTOM;

    /// <summary>Widgets look their texts up. Here a text is its own key.</summary>
    internal static string Say(string p_text)
    {
        var texts = LocalizationManager.CurrentLanguageData ?? new Dictionary<string, string>();
        if (!texts.ContainsKey(p_text))
        {
            LocalizationManager.CurrentLanguageData = new Dictionary<string, string>(texts) { [p_text] = p_text };
        }

        return p_text;
    }
}
