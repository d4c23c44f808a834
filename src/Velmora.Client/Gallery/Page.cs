namespace Velmora.Gallery;

/// <summary>One page: sections under each other, longer than the screen.</summary>
internal abstract class Page : ScrollArea
{
    private readonly Column _content;

    protected Page(string title, params Node[] sections)
    {
        Title = title;
        Children = [_content = new Column { Left = 0, Right = 0, Top = 0, Padding = 16, Gap = 56, Children = sections }];
    }

    public string Title { get; }

    public double FullHeight => _content.WantedHeight(Width) ?? 0;

    protected static string Say(string text) => GalleryScene.Say(text);

    protected static Column Section(string title, string hint, params Node[] content) => new()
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
                    new Label(title, Letters.Heading) { Left = 0 },
                    new Label(hint, Letters.Hint with { Size = 30 }) { Left = 0, Right = 0, Align = Align.Left, IsPlain = true },
                ],
            },
            .. content,
        ],
    };

    protected static Row Side(params Node[] nodes) => new() { Gap = 26, Children = nodes };

    /// <summary>Side by side, each as wide as the others.</summary>
    protected static Row Shared(params Node[] nodes)
    {
        foreach (var node in nodes)
        {
            node.Grow = 1;
        }

        return new Row { Left = 0, Right = 0, Gap = 26, Children = nodes };
    }

    /// <summary>A thing with the words that make it so.</summary>
    protected static Column Named(string name, Node node) => new()
    {
        Gap = 12,
        Children = [node, new Label(name, Letters.Hint with { Size = 26 }) { IsPlain = true }],
    };
}
