using System.Globalization;
using SkiaSharp;

namespace Velmora.Bench;

/// <summary>The plan built as any part of the game is built.</summary>
internal sealed class NodeScene : Scene
{
    private readonly Map _map;
    private readonly ScrollArea _list;
    private readonly List<Image> _sprites = [];
    private readonly List<Label> _counters = [];
    private int _frame = -1;

    public NodeScene()
    {
        Look = new Fill(Art.Colours.Palette.Night);
        Children =
        [
            _map = new Map { MinZoom = 0.5, MaxZoom = 2 },
            .. Plan.Panels.Select(place => At(place, new Node
            {
                Width = Plan.PanelSize.Width,
                Height = Plan.PanelSize.Height,
                Look = Plan.Panel,
            })),
            .. Plan.Texts.Select(text => At(text.Corner, new Label(text.Text, text.Style))),
            .. Plan.Counters.Select(NewCounter),
            _list = new ScrollArea
            {
                Left = Plan.List.Left,
                Top = Plan.List.Top,
                Width = Plan.List.Width,
                Height = Plan.List.Height,
                Children = [new Column { Gap = Plan.RowHeight - Plan.RowSize.Height, Children = [.. NewRows()] }],
            },
        ];
        foreach (var (i, (x, y, _)) in Plan.Sprites.Index())
        {
            var sprite = new Image(Plan.Pictures[i % Plan.Pictures.Length]) { Width = Plan.SpriteSize };
            _sprites.Add(_map.Add(sprite));
        }
    }

    protected override void OnFrame()
    {
        _frame++;
        var (x, y, zoom) = Plan.Camera(_frame);
        (_map.Zoom, _map.Centre) = (zoom, (-x / zoom, y / zoom));
        for (var i = 0; i < _sprites.Count; i++)
        {
            var (left, top, phase) = Plan.Sprites[i];
            var (swayX, swayY) = Plan.Sway(_frame, phase);
            _sprites[i].X = left + swayX - Plan.Width / 2;
            _sprites[i].Y = Plan.Height / 2 - top - swayY;
        }

        for (var i = 0; i < _counters.Count; i++)
        {
            _counters[i].Text = Plan.Count(_frame, i).ToString(CultureInfo.InvariantCulture);
        }

        _list.Offset = _frame * Plan.ScrollStep % ((Plan.Rows - 13) * Plan.RowHeight);
    }

    private static T At<T>(SKPoint corner, T node)
        where T : Node
    {
        (node.Left, node.Top) = (corner.X, corner.Y);
        return node;
    }

    private static IEnumerable<Node> NewRows() => Enumerable.Range(0, Plan.Rows).Select(row =>
    {
        var texts = Plan.RowTexts(row);
        return new Node
        {
            Left = 0,
            Width = Plan.RowSize.Width,
            Height = Plan.RowSize.Height,
            Look = Plan.Row,
            Children =
            [
                new Image(Plan.Pictures[row % Plan.Pictures.Length]) { Left = 12, Width = 50 },
                new Label(texts[0], Plan.Plain) { Left = 76 },
                new Label(texts[1], Plan.Plain) { Left = 640 },
                new Label(texts[2], Plan.Edged) { Left = 940 },
            ],
        };
    });

    private Label NewCounter(SKPoint corner)
    {
        var label = At(corner, new Label("0", Plan.Edged) { Width = 160, Align = Align.Left });
        _counters.Add(label);
        return label;
    }
}
