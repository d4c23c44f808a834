using SkiaSharp;
using Velmora.Ui;

namespace Velmora.Tests;

/// <summary>Where nodes come to lie.</summary>
public sealed class Layouts
{
    private static readonly TextStyle Style = new(new Font("Roboto Condensed"), 20, SKColors.White);

    private readonly Stage _stage = new(new TestDevice(), width: 1000, height: 1000);
    private readonly EmptyScene _page = new();

    public Layouts() => _stage.Scenes.Add(_page);

    /// <summary>Each in a parent of 400 by 200; expected are left, top, width and height.</summary>
    public static TheoryData<string, Node, string> Places => new()
    {
        { "fills", new Node(), "0 0 400 200" },
        { "edges", new Node { Left = 10, Right = 30, Top = 20, Height = 50 }, "10 20 360 50" },
        { "edges after a size", new Node { Width = 50, Height = 50, Left = 10, Right = 30, Bottom = 20 }, "10 130 360 50" },
        { "shares", new Node { WidthShare = 0.5, HeightShare = 0.25, Anchor = (0.25, 0) }, "0 175 200 50" },
        { "at most", new Node { Left = 10, Right = 10, MaxWidth = 300 }, "50 0 300 200" },
        { "anchor", new Node { Width = 20, Height = 20, Anchor = (1, 1), X = -5 }, "385 -10 20 20" },
        { "round its content", new Column { Padding = (30, 10), Children = [Box(100, 40), Box(50, 20)] }, "120 60 160 80" },
        { "margins", new Row { Gap = 5, Children = [new Node { Left = 10, Width = 50, Height = 10 }, Box(20, 10)] }, "157 95 85 10" },
        { "grid", new Grid(3) { Gap = 10, Padding = 5, Children = [.. Enumerable.Range(0, 7).Select(_ => Box(40, 20))] }, "125 55 150 90" },
        { "empty grid", new Grid(3) { Gap = 10, Top = 0, Children = [] }, "0 0 400 0" },
    };

    [Theory]
    [MemberData(nameof(Places))]
    public void Lies(string name, Node node, string expected)
    {
        _page.Add(new Node { Width = 400, Height = 200, Children = [node] });
        var place = string.Join(' ', new[] { node.Left, node.Top, node.Width, node.Height }.Select(Math.Floor));
        Assert.True(expected == place, $"{name}: {place}");
    }

    [Theory]
    [InlineData(290, 1, 0)]
    [InlineData(300, 2, 155)]
    [InlineData(630, 4, 320)]
    public void GridHasAsManyColumnsAsThereIsRoomFor(double width, int columns, double leftOfLast)
    {
        var grid = _page.Add(new Grid(1)
        {
            Width = width,
            Top = 0,
            Gap = 10,
            ColumnWidth = 145,
            IsLastLineCentred = true,
            Children = [.. Enumerable.Range(0, 6).Select(_ => new Node { Height = 20 })],
        });
        Assert.Equal(columns, grid.Children.Count(child => child.Top == 0));
        Assert.Equal(leftOfLast, Math.Round(grid.Children[^1].Left));
    }

    [Fact]
    public void BoxFollowsItsText()
    {
        Label label;
        var box = _page.Add(new Column { Padding = 20, Children = [label = new Label("Hi", Style) { MaxWidth = 200 }] });
        var small = box.Width;
        label.Text = "A text that is long enough for two or three lines";
        Assert.InRange(box.Width, small + 50, 240);
        Assert.True(box.Height > 40 + 2 * Style.Size);
        _stage.Step(1);
        label.Text = "Hi";
        _stage.Step(1);
        Assert.Equal(small, box.Width);
    }

    [Fact]
    public void PictureThatComesLateKeepsItsProportions()
    {
        var image = new Image { Width = 60 };
        _page.Add(new Node { Width = 400, Height = 200, Children = [image] });
        _stage.Step(1);
        image.Look = Pictures.Icon("cash");
        _stage.Step(1);
        Assert.Equal(60, image.Height);
    }

    [Fact]
    public void GrowingTextWrapsInWhatIsLeft()
    {
        Label label;
        var row = _page.Add(new Row
        {
            Width = 300,
            Children = [Box(200, 10), label = new Label("Words enough for three lines", Style) { Grow = 1 }],
        });
        Assert.Equal((200, 100), (label.Left, label.Width));
        Assert.Equal(label.TextHeight, row.Height);
        Assert.True(row.Height > 2 * Style.Size);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NewParentSamePlace(bool wasFilling)
    {
        var node = wasFilling ? new Node { Left = 10, Right = 10, Height = 30 } : new Node { Width = 80, Height = 30, X = 7 };
        _page.Add(new Node { Width = 200, Height = 100, X = 150, Scale = 2, Children = [node] });
        var (place, width) = (node.ScreenPosition, node.Width * 2);
        node.MoveTo(_page);
        _stage.Step(1);
        Assert.Equal((place, width), (node.ScreenPosition, node.Width * node.Scale));
    }

    [Fact]
    public void AClosedGroupLetsTouchesThrough()
    {
        var tapped = "";
        _page.Add(new Node { Tapped = () => tapped += "behind " });
        var group = _page.Add(new Node { Opacity = 0.5, Children = [new Node { Tapped = () => tapped += "group " }] });
        _stage.Step(1);
        _stage.Pointer.Tap((500, 500));
        group.IsTouchable = false;
        _stage.Step(1);
        _stage.Pointer.Tap((500, 500));
        Assert.Equal("group behind ", tapped);
    }

    private static Node Box(double width, double height) => new() { Width = width, Height = height };
}
