namespace Velmora.Engine;

/// <summary>
/// How nodes get their places. A class that arranges its children, or has a size of its own, overrides what is here. Only
/// what has changed is placed anew: at the end of the frame, or as soon as somebody asks where it lies.
/// </summary>
public partial class Node
{
    private SKRect _slot;
    private SKRect _box;
    private bool _isUnplaced = true;
    private bool _hasUnplacedChild;

    /// <summary>Its place in the parent, from the parent's upper left corner, y running down.</summary>
    protected internal SKRect Box
    {
        get
        {
            Settle();
            return _box;
        }
    }

    /// <summary>
    /// As last placed; for drawing, when everything is in its place. Moving the box changes its size by tiny amounts, for
    /// which nothing should be painted anew.
    /// </summary>
    internal SKSize PlacedSize { get; private set; }

    protected double? GivenWidth => _horizontal.Length;

    protected double? GivenHeight => _vertical.Length;

    /// <summary>Whether it can be narrower than its content in a row that has too little space.</summary>
    protected internal virtual bool GivesWay => false;

    /// <summary>Whether its own size or the places of its children follow from the children's sizes.</summary>
    protected virtual bool DependsOnChildren => false;

    /// <summary>Whether its size stays the same whatever is in it.</summary>
    private protected virtual bool HasFixedSize => _horizontal.IsFixed && _vertical.IsFixed;

    /// <summary>How its children are moved and scaled as a whole.</summary>
    protected internal virtual Matrix View => Matrix.Identity;

    /// <summary>The space in which its children place themselves.</summary>
    protected virtual SKRect Inside => SKRect.Create(_box.Width, _box.Height);

    /// <summary>How wide it is by itself, if it is; text keeps within the space.</summary>
    protected internal virtual double? ContentWidth(double space) => null;

    protected internal virtual double? ContentHeight(double width) => null;

    /// <summary>Gives every active child its place with <see cref="PlaceIn"/>.</summary>
    protected virtual void PlaceChildren(SKRect inside)
    {
        foreach (var child in _children)
        {
            if (child.IsActive)
            {
                child.PlaceIn(inside);
            }
        }
    }

    /// <summary>To be called when its content has changed its size.</summary>
    protected void ChangeContent()
    {
        if (HasFixedSize)
        {
            ChangeInside();
        }
        else
        {
            ChangePlace();
        }
    }

    /// <summary>To be called when its children must be placed again while its own size stays.</summary>
    protected void ChangeInside()
    {
        _isUnplaced = true;
        Parent?.NoteUnplacedChild();
    }

    protected internal void PlaceIn(SKRect slot)
    {
        slot = FillsWindow && _stage is not null ? _stage.Widen(slot) : slot;
        if (!_isUnplaced && slot == _slot)
        {
            PlaceChangedChildren();
            return;
        }

        (_slot, _isUnplaced, _hasUnplacedChild) = (slot, false, false);
        var (left, width) = _horizontal.In(slot.Width, FittingWidth(slot.Width));
        var (bottom, height) = _vertical.In(slot.Height, FittingHeight(width));
        var box = SKRect.Create(
            slot.Left + (float)left, slot.Bottom - (float)(bottom + height), (float)width, (float)height);
        if (box != _box)
        {
            (_box, PlacedSize) = (box, new SKSize((float)width, (float)height));
            Redraw();
        }

        Do(static node => node.PlaceChildren(node.Inside), this);
    }

    /// <summary>The width it would like to have in a row, with its edges, if it has an opinion.</summary>
    public double? WantedWidth() =>
        _horizontal.Wanted(GivenWidth ?? ContentWidth(_horizontal.Room(double.PositiveInfinity)));

    /// <summary>The height it would like to have in a column of this width, with its edges.</summary>
    public double? WantedHeight(double width) =>
        _vertical.Wanted(GivenHeight ?? ContentHeight(_horizontal.In(width, FittingWidth(width)).Length));

    internal void PlaceChangedChildren()
    {
        if (!_hasUnplacedChild)
        {
            return;
        }

        _hasUnplacedChild = false;
        foreach (var child in _children)
        {
            if (child is { IsActive: true, _isUnplaced: true })
            {
                child.PlaceIn(SlotOf(child));
            }
            else if (child.IsActive)
            {
                child.PlaceChangedChildren();
            }
        }
    }

    internal void ChangeMargins()
    {
        if (FillsWindow)
        {
            ChangePlace();
        }

        _children.ForEach(child => child.ChangeMargins());
    }

    private double? FittingWidth(double space) =>
        _horizontal.IsFixed || (Grow > 0 && Parent is Row) ? null : ContentWidth(_horizontal.Room(space));

    private double? FittingHeight(double width) =>
        _vertical.IsFixed || (Grow > 0 && Parent is Column) ? null : ContentHeight(width);

    /// <summary>It has become another one, for itself or for its parent.</summary>
    private void ChangePlace()
    {
        _isUnplaced = true;
        Parent?.ChangeChildren();
    }

    private void ChangeChildren()
    {
        if (DependsOnChildren)
        {
            ChangeContent();
        }
        else
        {
            NoteUnplacedChild();
        }
    }

    private void NoteUnplacedChild()
    {
        for (var node = this; node is { _hasUnplacedChild: false }; node = node.Parent)
        {
            node._hasUnplacedChild = true;
        }
    }

    private void Settle()
    {
        Parent?.Settle();
        if (_isUnplaced)
        {
            PlaceIn(Parent?.SlotOf(this) ?? _slot);
        }
    }

    /// <summary>Where a child is placed again. Rows and the like have chosen a place for each.</summary>
    private SKRect SlotOf(Node child) => DependsOnChildren && !child._slot.IsEmpty ? child._slot : Inside;
}
