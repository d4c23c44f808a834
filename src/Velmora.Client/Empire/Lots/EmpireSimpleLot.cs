using Velmora.Art.Buildings;
using Velmora.Art.Isometric;

namespace Velmora.Managers;

/// <summary>A piece of land that belongs to somebody else, and who lives there.</summary>
public class EmpireSimpleLot : Node
{
    private const double SECONDS = 1.4;

    public readonly CityLot lot;
    public readonly E_AreaStatus lotStatus;

    public EmpireSimpleLot(CityLot p_lot)
        : this(p_lot, E_AreaStatus.locked, new LotLook(p_lot.width, p_lot.height, CityGround.NeighboursAt(p_lot.x, p_lot.y))) { }

    protected EmpireSimpleLot(CityLot p_lot, E_AreaStatus p_status, GroundLook p_look)
    {
        (lot, lotStatus, Look, Order) = (p_lot, p_status, p_look, p_lot.x + p_lot.y);
        (Width, Height) = (p_lot.width * 2 * Spot.HalfCellWidth, p_lot.height * 2 * Spot.HalfCellHeight);
        Position = CityGrid.MiddleOf(new(p_lot.x, p_lot.y), p_lot.width);
    }

    /// <summary>What was there before fades away over it.</summary>
    public void Appear(bool p_isNew)
    {
        if (p_isNew)
        {
            FadeFrom(0, SECONDS);
        }
    }

    /// <summary>It dissolves: what was hidden under it belongs to the city now.</summary>
    public void DestroyLot()
    {
        IsTouchable = false;
        FadeTo(0, SECONDS, Ease.InOutQuad).Then(Destroy);
    }
}
