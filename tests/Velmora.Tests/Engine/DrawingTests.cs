using SkiaSharp;
using Velmora.Ui;

namespace Velmora.Tests;

/// <summary>Painting only what has changed must look the same as painting everything.</summary>
public sealed class DrawingTests
{
    private const int Side = 400;

    /// <summary>The edge of a round mask depends a little on what is painted with it.</summary>
    private const int SoftEdge = 48;

    private readonly Stage _stage = new(new TestDevice(), width: Side, height: Side);
    private readonly EmptyScene _scene = new();
    private readonly Random _chance = new(5);
    private SKBitmap _screen = NewScreen();

    public DrawingTests() => _stage.Scenes.Add(_scene);

    /// <summary>In a window some get sharp later; in a very large one all are painted softly while much changes.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 1)]
    [InlineData(true, 4.6)]
    public void RandomChangesLeaveNoTraces(bool isWatched, double scale)
    {
        (_stage.IsWatched, _stage.Scale, _screen) = (isWatched, scale, NewScreen(scale));
        var map = _scene.Add(new Map { MinZoom = 0.5, MaxZoom = 2, Mask = Mask.Box });
        var list = _scene.Add(new ScrollArea { Left = 20, Top = 30, Width = 150, Height = 200, Mask = Mask.Circle });
        var column = list.Add(new Column { Gap = 7.3 });
        var nodes = Enumerable.Range(0, 60).Select(i => (i % 3 == 0 ? column : (Node)map).Add(NewNode(i))).ToList();
        (nodes[1].KeepsSize, nodes[8].KeepsSize) = (1, 0.6);
        map.Opacity = 0.8;
        for (var round = 0; round < 150; round++)
        {
            for (var i = 0; i < 4; i++)
            {
                Change(nodes[_chance.Next(nodes.Count)], map, list, column);
            }

            Step();
            if (round % 5 == 0)
            {
                AssertSameAsAnew($"round {round}");
            }
        }
    }

    /// <summary>After a while all that rests there is one picture, which has to notice each change.</summary>
    [Fact]
    public void WhatRestsUnderMovementLeavesNoTraces()
    {
        var map = _scene.Add(new Map());
        var houses = Enumerable.Range(0, 30).Select(i => map.Add(NewNode(4 * i + 1 + i % 2))).ToList();
        var car = map.Add(NewNode(1));
        for (var round = 0; round < 100; round++)
        {
            var house = houses[_chance.Next(houses.Count)];
            switch (round % 5)
            {
                case 0:
                    house.IsActive = !house.IsActive;
                    break;
                case 1:
                    house.X += 20;
                    break;
                case 2:
                    houses.Add(map.Add(NewNode(1)));
                    houses[^1].Order = -1;
                    break;
                case 3:
                    house.Tint = Tint.Grey();
                    break;
                default:
                    map.Opacity = 1.5 - map.Opacity;
                    break;
            }

            Drive(car, round);
            AssertSameAsAnew($"round {round}");
        }
    }

    [Fact]
    public void WhatRestsStaysWhenMostOfTheScreenChanges()
    {
        _scene.Add(new Node { Bottom = 0, Height = 60, Look = new Fill(SKColors.Red) });
        var ground = _scene.Add(new Node { Top = 0, Height = 330, Look = new Fill(SKColors.Blue) });
        Settle();
        ground.Look = new Fill(SKColors.Green);
        Step();
        AssertSameAsAnew("the ground has changed");
    }

    [Fact]
    public void WhatRestsIsNotDrawn()
    {
        var (node, other) = (_scene.Add(NewNode(1)), _scene.Add(NewNode(2)));
        Settle();
        Assert.False(Step());
        node.X += 5.5;
        Assert.True(Step());
        Assert.False(Step(), "A single step is sharp at once.");
        node.X += 5.5;
        Assert.True(Step());
        node.X += 5.5;
        Assert.True(Step());
        Assert.True(Step(), "What has come to rest is drawn once more, sharp.");
        Assert.False(Step());
        other.IsActive = false;
        Assert.True(Step());
        other.X = 3;
        Assert.False(Step());
    }

    [Fact]
    public void ThingsOutOfSightComeBack()
    {
        var map = _scene.Add(new Map());
        var house = map.Add(new Node { Width = 40, Height = 40, Children = [new Image(Pictures.Icon("cash"))] });
        foreach (var x in (double[])[0, 3000, 3000, 0, -900, 10])
        {
            map.Centre = (x, 0);
            Step();
            AssertSameAsAnew($"at {x}");
        }

        map.Centre = (3000, 0);
        Step();
        house.Position = (3000, 0);
        Step();
        AssertSameAsAnew("moved into sight");
        Assert.NotEqual(SKColors.Black, _screen.GetPixel(Side / 2, Side / 2));
    }

    [Fact]
    public void WhatFadesIsOnePicture()
    {
        _scene.Add(new Node
        {
            Opacity = 0.5,
            Children = [new Node { Look = new Fill(SKColors.Red) }, new Node { Look = new Fill(SKColors.White) }],
        });
        Step();
        var colour = _screen.GetPixel(Side / 2, Side / 2);
        Assert.Equal(colour.Red, colour.Green);
        Assert.InRange(colour.Green, 126, 129);
    }

    [Fact]
    public void OldImagesMakeRoomForOthers()
    {
        var images = new KeptImages(maxBytes: 4 * 100 * 100 * 4);
        var kept = Enumerable.Range(0, 5).Select(frame =>
        {
            var image = images.Get(new Fill(new SKColor((uint)frame)), new SKSize(100, 100), scale: 1);
            image.LastFrame = frame;
            return image;
        }).ToList();
        kept[0].LastFrame = 5;
        Assert.True(images.AreTooMany);
        images.ThrowOutOld(frame: 5);
        Assert.Equal([false, true, true, true, false], kept.Select(image => image.IsGone));
        Assert.Same(kept[0], images.Get(new Fill(new SKColor(0)), new SKSize(100, 100), scale: 1));
        Assert.False(images.Get(new Fill(new SKColor(1)), new SKSize(100, 100), scale: 1).IsGone);
    }

    private static SKBitmap NewScreen(double scale = 1) =>
        new(new SKImageInfo((int)Math.Ceiling(Side * scale), (int)Math.Ceiling(Side * scale), SKColorType.Bgra8888, SKAlphaType.Premul));

    private Node NewNode(int i)
    {
        Node node = (i % 4) switch
        {
            0 => new Label($"Number {i}", Letters.Name),
            1 => new Image(Pictures.Icon("cash")) { Width = 45 },
            2 => new Node { Width = 37, Height = 21, Look = new Fill(new SKColor(200, (byte)(i * 4), 90, 180)) },
            _ => new Node
            {
                Width = 50,
                Height = 50,
                Mask = i % 8 == 3 ? Mask.Dial(0.3) : Mask.Box,
                Children = [new Image(Pictures.Icon("gold")) { Width = 60 }, new Label("Hi", Letters.Name)],
            },
        };
        node.Position = (_chance.Next(-250, 250), i % 3 == 0 ? 0 : _chance.Next(-250, 250));
        return node;
    }

    private void Change(Node node, Map map, ScrollArea list, Node column)
    {
        switch (_chance.Next(14))
        {
            case 0:
                node.X += _chance.NextDouble() * 20 - 10;
                break;
            case 1:
                node.Opacity = _chance.Next(3) / 2.0;
                break;
            case 2:
                node.IsActive = !node.IsActive;
                break;
            case 3:
                node.Turn += 25;
                break;
            case 4:
                node.Scale = 0.5 + _chance.NextDouble();
                break;
            case 5:
                node.BringToFront();
                break;
            case 6:
                node.Order = _chance.Next(3);
                break;
            case 7:
                map.Centre = (_chance.Next(-300, 300), _chance.Next(-100, 100));
                break;
            case 8:
                map.Zoom = 0.5 + _chance.NextDouble();
                break;
            case 9:
                list.NormalizedPosition = _chance.NextDouble();
                break;
            case 10 when node is Label label:
                label.Text = $"Now {_chance.Next(1000)}";
                break;
            case 11 when node.KeepsSize == 0:
                (node.Parent == map ? column : map).Add(node);
                break;
            case 12:
                node.Tint = _chance.Next(2) == 0 ? null : Tint.Grey();
                break;
            default:
                node.Y += 3;
                break;
        }
    }

    private void Drive(Node car, int way)
    {
        for (var i = 0; i < 150; i++)
        {
            _stage.LeaveOutFrame();
        }

        for (var i = 0; i < 5; i++)
        {
            car.Position = (30 * i - 75, way - 75);
            Step();
        }
    }

    private bool Step()
    {
        _stage.Step(1 / 60.0);
        return _stage.Draw(_screen.PeekPixels());
    }

    private void Settle()
    {
        for (var i = 0; i < 10 || (_stage.IsWatched && _stage.IsUnsettled); i++)
        {
            Step();
        }
    }

    private void AssertSameAsAnew(string when)
    {
        Settle();
        using var anew = NewScreen(_stage.Scale);
        using var canvas = new SKCanvas(anew);
        _stage.Draw(canvas, everything: true);
        var worst = LargestDifference(_screen.Bytes, anew.Bytes);
        Assert.True(worst <= SoftEdge, $"{when}: differs by {worst}");
    }

    private static int LargestDifference(byte[] one, byte[] other)
    {
        var largest = 0;
        for (var i = 0; i < one.Length; i++)
        {
            largest = Math.Max(largest, Math.Abs(one[i] - other[i]));
        }

        return largest;
    }
}
