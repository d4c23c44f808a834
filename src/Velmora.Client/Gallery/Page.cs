namespace Velmora.Gallery;

/// <summary>One page: sections under each other, longer than the screen.</summary>
internal abstract class Page : ScrollArea
{
    private readonly Column content;

    protected Page(string p_title, params Node[] p_sections)
    {
        Title = p_title;
        Children = [content = new Column { Left = 0, Right = 0, Top = 0, Padding = 16, Gap = 56, Children = p_sections }];
    }

    public string Title { get; }

    public double FullHeight => content.WantedHeight(Width) ?? 0;

    protected static string Say(string p_text) => GalleryScene.Say(p_text);

    protected static Column Section(string p_title, string p_hint, params Node[] p_content) => new()
    {
        Left = 0,
        Right = 0,
        Gap = 26,
        Children =
        [
            new Column
            {
                Left = 0,
                Right = 0,
                Children =
                [
                    new Label(p_title, Letters.Heading) { Left = 0 },
                    new Label(p_hint, Letters.Hint with { Size = 30 }) { Left = 0, Right = 0, Align = Align.Left, IsPlain = true },
                ],
            },
            .. p_content,
        ],
    };

    protected static Row Side(params Node[] p_nodes) => new() { Gap = 26, Children = p_nodes };

    /// <summary>Side by side, each as wide as the others.</summary>
    protected static Row Shared(params Node[] p_nodes)
    {
        foreach (var node in p_nodes)
        {
            node.Grow = 1;
        }

        return new Row { Left = 0, Right = 0, Gap = 26, Children = p_nodes };
    }

    /// <summary>A thing with the words that make it so.</summary>
    protected static Column Named(string p_name, Node p_node) => new()
    {
        Gap = 12,
        Children = [p_node, new Label(p_name, Letters.Hint with { Size = 26 }) { IsPlain = true }],
    };
}
