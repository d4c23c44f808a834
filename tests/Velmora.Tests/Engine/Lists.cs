namespace Velmora.Tests;

/// <summary>Lists that are longer than the screen.</summary>
public sealed class Lists
{
    private readonly Stage _stage = new(new TestDevice(), width: 1000, height: 1000);
    private readonly EmptyScene _page = new();

    public Lists() => _stage.Scenes.Add(_page);

    [Fact]
    public void OnlyRowsInSightHaveCells()
    {
        var list = Show(new Numbers { Count = 10_000, Width = 500, Height = 400 });
        Assert.Equal("0 1 2 3", list.Shown);
        list.ScrollTo(5000, seconds: 0.2);
        Step(seconds: 1);
        Assert.Equal("5000 5001 5002 5003", list.Shown);
        list.ScrollTo(9_999, seconds: 0, align: 1);
        Assert.Equal("9996 9997 9998 9999", list.Shown);
        Assert.InRange(list.Children.Count, 4, 12);
        Assert.Equal(300, list.CellAt(9_999)!.Top - list.Offset);
        Assert.Null(list.CellAt(0));
    }

    [Theory]
    [InlineData(0, "0 1 2 3")]
    [InlineData(0.5, "48 49 50 51")]
    [InlineData(1, "96 97 98 99")]
    public void ReloadsAtAPosition(double position, string expected)
    {
        var list = Show(new Numbers { Count = 10, Width = 500, Height = 400 });
        list.Count = 100;
        list.Reload(position);
        Step(seconds: 0.1);
        Assert.Equal(expected, list.Shown);
        Assert.Equal(position, list.NormalizedPosition);
        var cells = list.Cells.ToList();
        list.Count = 110;
        list.Refresh();
        Assert.NotNull(list.CellAt(cells[0].Row));
        Assert.Equal(cells, list.Cells);
        (list.Height, list.Count) = (300, 2);
        list.Refresh();
        Assert.Equal("0 1", list.Shown);
    }

    [Fact]
    public void ListThatGrowsWhileItIsPlacedCanBeLookedThrough()
    {
        var list = Show(new Numbers { Count = 10, Width = 500, Height = 400 });
        list.CellSeen = () => list.Height = 700;
        list.Offset = 100;
        Assert.InRange(_stage.Shown.OfType<Number>().Count(), 4, 7);
        Assert.Equal("1 2 3 4 5 6 7", list.Shown);
    }

    [Fact]
    public void RowsOfSeveralKindsAndLengths()
    {
        // Every fifth row is a title of half the length, and a class of its own.
        var list = Show(new Numbers { Count = 50, HasTitles = true, Width = 500, Height = 400 });
        Assert.Equal("0 1 2 3 4", list.Shown);
        list.Offset = 460;
        Assert.Equal("5 6 7 8 9", list.Shown);
        Assert.All(list.Cells, entry => Assert.Equal(entry.Row % 5 == 0, entry.Cell is Title));
        Assert.Equal("+0 +1 +2 +3 +4 -4 -3 -2 -1 -0 +5 +6 +7 +8 +9", string.Join(' ', list.Log));
        list.Resize(5, 0);
        Assert.Equal("6 7 8 9 10", list.Shown);
    }

    [Fact]
    public void CellsOfAGrid()
    {
        var grid = Show(new Numbers { Count = 11, Columns = 5, Width = 500, Height = 250 });
        Assert.Equal("0 1 2 3 4 5 6 7 8 9 10", grid.Shown);
        Assert.Equal((300, 100, 100, 100), (grid.CellAt(8)!.Left, grid.CellAt(8)!.Top, grid.CellAt(8)!.Width, grid.CellAt(8)!.Height));
        grid.Offset = 50;
        Assert.Equal(1, grid.NormalizedPosition);

        // The eleventh is alone in its line.
        Assert.Equal(0, grid.CellAt(10)!.Left);
        grid.IsLastLineCentred = true;
        grid.Refresh();
        Assert.Equal((200, 300), (grid.CellAt(10)!.Left, grid.CellAt(8)!.Left));
    }

    [Fact]
    public void AGridHasAsManyColumnsAsThereIsRoomFor()
    {
        var grid = Show(new Numbers { Count = 11, ColumnWidth = 100, Width = 300, Height = 400 });
        Assert.Equal((200, 0, 100), (grid.CellAt(2)!.Left, grid.CellAt(2)!.Top, grid.CellAt(2)!.Width));
        grid.Width = 600;
        Assert.Equal((500, 0, 100), (grid.CellAt(5)!.Left, grid.CellAt(5)!.Top, grid.CellAt(5)!.Width));
        Assert.Equal("0 1 2 3 4 5 6 7 8 9 10", grid.Shown);
    }

    /// <summary>Its place may be measured before it hears that much has gone.</summary>
    [Fact]
    public void AGridMayGetOtherColumnsWhileItIsShorterThanItKnows()
    {
        var grid = Show(new Numbers { Count = 100, ColumnWidth = 100, Width = 300, Height = 200 });
        grid.Offset = 2000;
        grid.Count = 4;
        grid.Width = 600;
        Assert.Equal("0 1 2 3", grid.Shown);
    }

    /// <summary>Somebody who waits is healed, or sold, while nobody looks.</summary>
    [Fact]
    public void AListThatComesBackIntoSightMayBeShorterThanItKnows()
    {
        var list = new Numbers { Count = 10, Width = 500, Height = 1000 };
        var room = Show(new Node { Width = 500, Height = 1000, Children = [list] });
        room.IsActive = false;
        list.Reload();
        list.Count = 3;
        room.IsActive = true;
        Assert.Equal("0 1 2", list.Shown);
        list.Refresh();
        Assert.Equal("0 1 2", list.Shown);
    }

    [Fact]
    public void WhatStoodFirstInAGridStaysInSightWhenItGetsOtherColumns()
    {
        var grid = Show(new Numbers { Count = 100, ColumnWidth = 100, Width = 300, Height = 200 });
        grid.ScrollTo(60, seconds: 0);
        grid.Width = 800;
        Step(seconds: 1);
        Assert.Equal("56 57 58 59 60 61 62 63 64 65 66 67 68 69 70 71", grid.Shown);
        grid.Width = 290;
        Step(seconds: 1);
        Assert.Equal("56 57 58 59", grid.Shown);
        grid.ScrollTo(98, seconds: 0);
        grid.Width = 800;
        Step(seconds: 1);
        Assert.Equal(1, grid.NormalizedPosition);
    }

    [Fact]
    public void BringWhatHasANameIntoSightSoThatNothingElseCanBeTapped()
    {
        var list = Show(new Numbers { Count = 1_000, Width = 500, Height = 400 });
        var outer = Show(new ScrollArea
        {
            Top = 0,
            Width = 500,
            Height = 200,
            Children = [new Column { Children = [new Node { Height = 900 }, new Node { Name = "goal", Width = 500, Height = 100 }] }],
        });
        Assert.False(list.ScrollTo("goal", seconds: 0) || outer.ScrollTo("row 800", seconds: 0));
        Assert.True(list.ScrollTo("row 800", seconds: 0) && outer.ScrollTo("goal", seconds: 0));
        Step(seconds: 0.1);

        var tapped = new List<Node>();
        var (row, goal) = (list.CellAt(800)!, outer.Children[0].Children[1]);
        (row.Tapped, goal.Tapped) = (() => tapped.Add(row), () => tapped.Add(goal));
        Assert.True(row.IsReachable && goal.IsReachable && !outer.Children[0].Children[0].IsReachable);
        _stage.Pointer.Allows = node => node.IsWithin(row);
        _stage.Pointer.Tap(goal.ScreenPosition);
        _stage.Pointer.Tap(row.ScreenPosition);
        Assert.Equal([row], tapped);
    }

    [Fact]
    public void FirstRowLeavesWhileTheListMovesOn()
    {
        var list = Show(new Numbers { Count = 20, Width = 500, Height = 400 });
        var (leaving, next) = (list.CellAt(0)!, list.CellAt(1)!);
        list.Together(leaving.ScaleTo(0, 0.2), leaving.MoveXTo(-200, 0.2), leaving.FadeTo(0, 0.2));
        list.ScrollTo(1, seconds: 0.2, Ease.Linear);
        Step(seconds: 0.1);
        Assert.Same(leaving, list.CellAt(0));
        Assert.InRange(leaving.X, -199, -1);
        Step(seconds: 0.2);
        Assert.Null(list.CellAt(0));
        var place = next.ScreenPosition;
        list.Count--;
        list.Reload();
        Assert.Equal(place, list.CellAt(0)!.ScreenPosition);
    }

    [Theory]
    [InlineData(0, 100, 100, 0)]
    [InlineData(-100, 0, 0, 100)]
    public void InnerListHandsOverWhatGoesAcross(double x, double y, double outerOffset, double innerOffset)
    {
        var inner = new Numbers { Count = 50, IsHorizontal = true, Height = 100 };
        var outer = Show(new ScrollArea
        {
            Width = 500,
            Height = 400,
            Children = [new Column { Children = [inner, new Node { Height = 18_360 }] }],
        });
        inner.Reload();
        var place = inner.ScreenPosition;
        _stage.Pointer.Down(place);
        _stage.Pointer.Move(place + (x, y));
        Assert.Equal((outerOffset, innerOffset), (outer.Offset, inner.Offset));
        Step(seconds: 0.2);
        _stage.Pointer.Up();
        Step(seconds: 1);
        Assert.Equal((outerOffset, innerOffset), (outer.Offset, inner.Offset), new NearlyEqual());

        (outer.Offset, inner.Offset) = (0, 0);
        _stage.Pointer.Wheel(place, (-x / 100, -y / 100));
        Step(seconds: 1);
        Assert.Equal((y > 0, x < 0), (outer.Offset > 50, inner.Offset > 50));
    }

    [Fact]
    public void GlidesSpringsBackAndStopsUnderAFinger()
    {
        var tapped = 0;
        var list = Show(new Numbers { Count = 100, Width = 500, Height = 400, CellTapped = () => tapped++ });
        Fling(list, way: 150);
        var released = list.Offset;
        Step(seconds: 0.1);
        Assert.True(list.Offset > released + 50);
        _stage.Pointer.Tap(list.ScreenPosition);
        var stopped = list.Offset;
        Step(seconds: 0.5);
        Assert.Equal((stopped, 0), (list.Offset, tapped));
        _stage.Pointer.Tap(list.ScreenPosition);
        Assert.Equal(1, tapped);

        list.Offset = 0;
        Fling(list, way: -150);
        Assert.True(list.Offset < 0);
        Step(seconds: 2);
        Assert.Equal(0, list.Offset);

        _stage.Pointer.Wheel(list.ScreenPosition, steps: (0, -2));
        Step(seconds: 3);
        Assert.Equal(240, list.Offset, tolerance: 10);
    }

    private T Show<T>(T list)
        where T : Node
    {
        _page.Add(list);
        (list as Numbers)?.Reload();
        Step(seconds: 0.1);
        return list;
    }

    private void Fling(Node list, double way)
    {
        var place = list.ScreenPosition;
        _stage.Pointer.Down(place);
        for (var i = 1; i <= 5; i++)
        {
            _stage.Pointer.Move(place + (0, way * i / 5));
            _stage.Step(1 / 60.0);
        }

        _stage.Pointer.Up();
    }

    private void Step(double seconds) => _stage.Play(seconds);

    private sealed class Title : Node;

    private sealed class Number : Node;

    private sealed class Numbers : CellList
    {
        public int Count { get; set; }

        public bool HasTitles { get; init; }

        public Action? CellTapped { get; init; }

        public Action? CellSeen { get; set; }

        public List<string> Log { get; } = [];

        public string Shown
        {
            get
            {
                _ = CellAt(0);
                return string.Join(' ', Cells.Select(entry => entry.Row));
            }
        }

        protected override int GetNumberOfCells() => Count;

        protected override double GetCellViewSize(int row) => HasTitles && row % 5 == 0 ? 50 : 100;

        protected override Node GetCellView(int row)
        {
            Assert.InRange(row, 0, Count - 1);
            Node cell = HasTitles && row % 5 == 0 ? GetCell<Title>() : GetCell<Number>();
            cell.Tapped = CellTapped;
            return cell;
        }

        protected override string? GetCellName(int row) => $"row {row}";

        protected override void OnCellShown(int row, Node cell)
        {
            Log.Add($"+{row}");
            CellSeen?.Invoke();
        }

        protected override void OnCellHidden(int row, Node cell) => Log.Add($"-{row}");
    }

    private sealed class NearlyEqual : IEqualityComparer<(double X, double Y)>
    {
        public bool Equals((double X, double Y) one, (double X, double Y) other) =>
            Math.Abs(one.X - other.X) < 5 && Math.Abs(one.Y - other.Y) < 5;

        public int GetHashCode((double X, double Y) pair) => 0;
    }
}
