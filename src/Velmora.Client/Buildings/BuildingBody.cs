using Velmora.Art.Isometric;

namespace Velmora.Managers;

/// <summary>The building itself: its picture or its construction site, how it works, and that it is selected.</summary>
public sealed class BuildingBody : Node
{
    private const double LIFT = 44;
    private const double HOP = 90;
    private const int SHADES = 12;
    private const double FLASH_SECONDS = 0.4;

    /// <summary>From half as bright to as it is.</summary>
    private static readonly Tint?[] pulse =
        [.. Enumerable.Range(0, SHADES).Select(shade => Tint.Colour(Grey(0.55 + 0.45 * shade / (SHADES - 1))))];

    private readonly int cells;
    private readonly Node footprint, spotlight, movingArrows, crane, scaffold;
    private readonly Image picture;
    private readonly BuildingParticles particles;

    /// <summary>What changes its colours now.</summary>
    private Motion? shading;

    public BuildingBody(int p_cells)
    {
        cells = p_cells;
        IsTouchable = false;
        Children =
        [
            footprint = new Node { Top = 0, Width = 0, Height = 0, IsActive = false },
            spotlight = new Node { Top = 0, Width = 0, Height = 0, IsActive = false, Look = new SpotlightLook(p_cells) },
            movingArrows = new Node { Top = 0, Width = 0, Height = 0, IsActive = false, Look = new MovingArrowsLook(p_cells) },
            crane = new Node { Top = 0, Width = 0, Height = 0, IsActive = false },
            picture = new Image { Top = 0 },
            scaffold = new Node { Top = 0, Width = 0, Height = 0, IsActive = false, Look = new ScaffoldLook(p_cells) },
            particles = new BuildingParticles(p_cells),
        ];
    }

    /// <summary>How far the walls rise over the ground.</summary>
    public double WallHeight => particles.WallHeight;

    /// <summary>How far its roof rises over the ground in the middle, whatever chimneys stand beside it.</summary>
    public double RoofHeight => picture.Look is BuildingLook shown ? -shown.Building.TopAt(0) : 0;

    public bool IsSolidAt(double p_x, double p_y) =>
        picture.Look is BuildingLook shown && shown.Building.IsSolidAt(p_x, p_y);

    /// <param name="p_building">What it is a picture of.</param>
    /// <param name="p_isWorking">Then it smokes.</param>
    /// <param name="p_isIdle">Then it falls asleep after a while.</param>
    public void Show(BaseBuilding p_building, bool p_isWorking, bool p_isIdle)
    {
        var building = BuildingPictures.Of(p_building);
        if (picture.Look is not BuildingLook shown || shown.Building != building)
        {
            picture.Look = new BuildingLook(building);
            particles.WallHeight = Math.Max(0, -building.SolidBounds.Top);
        }

        ShowBuilders(p_building is { IsUpgrading: true, BuildingLevel: > 0 });
        particles.ShowWork(p_isWorking);
        particles.ShowIdle(p_isIdle);
    }

    /// <param name="p_state">Then it stands in the light and pulses.</param>
    /// <param name="p_canBeMoved">Then arrows round it say so.</param>
    public void ShowSelected(bool p_state, bool p_canBeMoved = false)
    {
        if (!p_state && !spotlight.IsActive)
        {
            return;
        }

        (spotlight.IsActive, movingArrows.IsActive) = (p_state, p_state && p_canBeMoved);
        ShowOwnColours();
        if (p_state)
        {
            InOrder(picture.ScaleTo(1.05, 0.07), picture.ScaleTo(1, 0.12, Ease.OutBack));
        }
    }

    public void ShowLifted(bool p_state)
    {
        (footprint.IsActive, spotlight.IsActive, movingArrows.IsActive) = (p_state, false, false);
        ShowOwnColours();
        picture.Opacity = p_state ? 0.85 : 1;
        if (p_state)
        {
            picture.MoveYTo(LIFT, 0.08);
        }
        else
        {
            picture.MoveYTo(0, 0.22, Ease.OutBounce);
            particles.RaiseDust();
        }
    }

    /// <summary>Whether it can be dropped where it hovers.</summary>
    public void ShowPlacement(bool p_canBePlaced)
    {
        footprint.Look = new FootprintLook(cells, p_canBePlaced);
        picture.Tint = p_canBePlaced ? null : Tint.Colour(Palette.Red);
    }

    /// <summary>Over the building that takes its place.</summary>
    public void Hop(double p_seconds) => InOrder(
        picture.MoveYTo(HOP, p_seconds / 2), picture.MoveYTo(0, p_seconds / 2, Ease.InQuad), Call(_ => particles.RaiseDust()));

    /// <summary>It flashes, jumps and throws confetti, higher the larger it is.</summary>
    public void Celebrate()
    {
        InOrder(picture.ScaleTo(1.12, 0.12), picture.ScaleTo(1, 0.4, Ease.OutBounce));
        Flash();
        particles.Celebrate();
    }

    /// <summary>Some of what was in it leaps out.</summary>
    public void Scatter(Look p_picture) => particles.Scatter(p_picture);

    public Motion Collapse()
    {
        ShowBuilders(false);
        particles.RaiseDust();
        return InOrder(Together(picture.ScaleTo(0.4, 0.25, Ease.InQuad), picture.FadeTo(0, 0.25, Ease.InQuad)), Rest(2));
    }

    private static SKColor Grey(double p_share)
    {
        var value = (byte)Math.Round(255 * p_share);
        return new SKColor(value, value, value);
    }

    private void Flash()
    {
        shading?.Stop();
        shading = Animate(SHADES, 0, FLASH_SECONDS, shade => picture.Tint = Tint.Towards(SKColors.White, Math.Round(shade) / SHADES))
            .Then(ShowOwnColours);
    }

    /// <summary>As long as it is selected, it pulses.</summary>
    private void ShowOwnColours()
    {
        shading?.Stop();
        (shading, picture.Tint) = (null, null);
        if (spotlight.IsActive)
        {
            shading = Animate(SHADES - 1, 0, 1.8, shade => picture.Tint = pulse[(int)shade], Ease.InOutSine).BackAndForth();
        }
    }

    private void ShowBuilders(bool p_state)
    {
        (crane.IsActive, scaffold.IsActive) = (p_state, p_state);
        if (p_state)
        {
            crane.Look = new CraneLook(cells, Math.Round(WallHeight / Spot.HalfCellWidth + 0.5, 1));
        }
    }
}
