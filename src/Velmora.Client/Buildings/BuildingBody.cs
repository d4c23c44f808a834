using Velmora.Art;
using Velmora.Empire;

namespace Velmora.Managers;

/// <summary>The building itself: its picture or its construction site, how it works, and that it is selected.</summary>
public sealed class BuildingBody : Node
{
    private const int SHADES = 12;

    /// <summary>From half as bright to as it is.</summary>
    private static readonly Tint?[] pulse =
        [.. Enumerable.Range(0, SHADES).Select(shade => Tint.Colour(Grey(0.55 + 0.45 * shade / (SHADES - 1))))];

    private readonly int cells;
    private readonly Node footprint;
    private readonly Image picture;
    private readonly Particles smoke, sparks;
    private readonly Label sleep;

    private Motion? pulsing;
    private bool isWorking;

    public BuildingBody(int p_cells)
    {
        cells = p_cells;
        IsTouchable = false;
        Children =
        [
            footprint = new Node { Top = 0, Width = 0, Height = 0, IsActive = false },
            picture = new Image { Top = 0 },
            smoke = new Particles { Width = 0, Height = 0 },
            sparks = new Particles { Width = 0, Height = 0 },
            sleep = new Label("Zzz", Letters.OnMap) { IsActive = false },
        ];
    }

    /// <summary>How far the walls rise over the ground.</summary>
    public double WallHeight { get; private set; }

    public bool IsSolidAt(double p_x, double p_y) =>
        picture.Look is BuildingLook shown && shown.Building.IsSolidAt(p_x, p_y);

    public void Show(BaseBuilding p_building)
    {
        var building = BuildingPictures.Of(p_building);
        if (picture.Look is not BuildingLook shown || shown.Building != building)
        {
            picture.Look = new BuildingLook(building);
            WallHeight = Math.Max(0, -building.Bounds.Top) * 0.8;
            smoke.Y = sparks.Y = WallHeight * 0.8;
            sleep.Y = WallHeight * 0.9 + 30;
        }

        ShowWork(p_building.IsProducing && ProduceTiers.Of(p_building.buildingType).Count > 0);
        ShowSleep(p_building.IsWaitingForWork);
    }

    public void ShowSelected(bool p_state)
    {
        pulsing?.Stop();
        picture.Tint = null;
        if (p_state)
        {
            InOrder(picture.ScaleTo(1.05, 0.07), picture.ScaleTo(1, 0.12, Ease.OutBack));
            pulsing = Animate(SHADES - 1, 0, 1.8, shade => picture.Tint = pulse[(int)shade], Ease.InOutSine).BackAndForth();
        }
    }

    public void ShowLifted(bool p_state)
    {
        pulsing?.Stop();
        picture.Tint = null;
        footprint.IsActive = p_state;
        picture.Y = p_state ? 14 : 0;
        if (p_state)
        {
            ShowPlacement(true);
        }
    }

    /// <summary>Whether it can be dropped where it hovers.</summary>
    public void ShowPlacement(bool p_canBePlaced)
    {
        footprint.Look = new FootprintLook(cells, p_canBePlaced);
        picture.Tint = p_canBePlaced ? null : Tint.Colour(Palette.Red);
    }

    public void Celebrate()
    {
        InOrder(picture.ScaleTo(1.12, 0.12), picture.ScaleTo(1, 0.4, Ease.OutBounce));
        sparks.Emit(new ParticleBurst(new SkinLook(new Skin.Puff(Palette.Gold)))
        {
            Count = 26, Speed = (160, 460), Direction = (20, 160), Weight = 520, Size = (16, 34), Spin = (-200, 200), EndSize = 0.2,
        });
    }

    private static SKColor Grey(double p_share)
    {
        var value = (byte)Math.Round(255 * p_share);
        return new SKColor(value, value, value);
    }

    private void ShowWork(bool p_state)
    {
        if (isWorking == p_state)
        {
            return;
        }

        isWorking = p_state;
        smoke.Stop();
        if (p_state)
        {
            smoke.Loop(new ParticleBurst(new SkinLook(new Skin.Puff(Palette.Lavender)))
            {
                Count = 2, Life = (2, 3.4), Speed = (26, 48), Direction = (60, 110), Size = (22, 36), EndSize = 2.2,
            });
        }
    }

    private void ShowSleep(bool p_state)
    {
        if (sleep.IsActive == p_state)
        {
            return;
        }

        sleep.IsActive = p_state;
        sleep.Opacity = 0;
        if (p_state)
        {
            sleep.FadeTo(0.85, 0.6).Delayed(5);
        }
    }
}

/// <summary>Which picture a building has: it grows with its level, and homes come in several colours.</summary>
internal static class BuildingPictures
{
    /// <summary>As it stands on the map, or the site where it is being built.</summary>
    public static Building Of(BaseBuilding p_building) =>
        p_building.Status == E_BuildingStatus.UnderConstruction
            ? Find($"construction_site_{Footprints.SizeOf(p_building.buildingType)}")
            : Of(p_building.buildingType, p_building.BuildingLevel, p_building.buildingId);

    public static Building Of(E_EmpireBuildingType p_type, int p_level = 1, int p_id = 0) =>
        Catalogue.FindBuilding($"{p_type}", Math.Max(1, p_level), Math.Max(0, p_id))
        ?? Find($"missing_{Footprints.SizeOf(p_type)}");

    private static Building Find(string p_name) => (Building)Catalogue.Find(p_name);
}
