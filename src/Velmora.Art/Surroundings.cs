using Velmora.Art.Arena;
using Velmora.Art.CasinoHall;
using Velmora.Art.Quarters.Desert;
using Velmora.Art.Quarters.Port;
using Velmora.Art.Rooms;

namespace Velmora.Art;

/// <summary>Every place where something happens outside of the player's city, and what belongs to it.</summary>
internal static class Surroundings
{
    public static readonly Picture[] All =
    [
        RoofArena.View, RoofArena.Left, RoofArena.Right, DesertArena.View, DesertArena.Left, DesertArena.Right,
        .. BossTank.Pictures, .. Effects.All, .. Verdict.All,
        PortQuarter.Ground,
        GamblersCity.Ground, .. GamblersCity.Areas.Select(area => area.View), .. Markers.All,
        BackRoom.View, ReadingRoom.View, ReadingRoom.Stacks,
        RevealStage.View, RevealStage.Rays, RevealStage.OtherRays, RevealStage.Glow, RevealStage.Fog,
        CasinoRoom.Lobby, CasinoRoom.Wheel, CasinoRoom.Slots, CasinoRoom.Table, CasinoRoom.Shop, CasinoLamp.On, CasinoLamp.Off,
        FortuneWheel.Stand, FortuneWheel.Disc, FortuneWheel.Frame, FortuneWheel.Pointer, SlotMachine.Cabinet, SlotMachine.Glass,
        GoldenMachine.Cabinet, GoldenMachine.Glass, CardTable.View, CardTable.Arrow, CardTable.NumberBoard,
        ClubHouse.View,
    ];
}
