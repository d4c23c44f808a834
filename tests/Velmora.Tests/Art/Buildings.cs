using Velmora.Art;
using Velmora.Server.Tables;

namespace Velmora.Tests;

/// <summary>Whatever the server puts on a map has a picture, as large as the land that it takes.</summary>
public sealed class Buildings
{
    private static readonly int[] Levels = [1, 5, 12, 25];

    [Fact]
    public void EveryKindHasAPictureOfItsSizeAtEveryLevel()
    {
        var kinds = Enum.GetValues<E_EmpireBuildingType>().Where(kind => kind != E_EmpireBuildingType.none);
        var wrong =
            from kind in kinds
            from level in Levels
            from number in Enumerable.Range(0, 5)
            where Catalogue.FindBuilding($"{kind}", level, number).Cells != Footprints.SizeOf(kind)
            select $"{kind} at level {level}";
        Assert.Equal("", string.Join(", ", wrong.Distinct()));
    }

    [Theory]
    [InlineData("weed_farm", 4, 0, "weed_farm")]
    [InlineData("weed_farm", 5, 3, "weed_farm_5")]
    [InlineData("weed_farm", 14, 0, "weed_farm_5")]
    [InlineData("simple_house", 1, 1, "simple_house_b")]
    [InlineData("simple_house", 9, 6, "simple_house_6_c")]
    public void GrowWithTheirLevelAndDifferFromTheirNeighbours(string kind, int level, int number, string picture) =>
        Assert.Equal(picture, Catalogue.FindBuilding(kind, level, number).Name);

    /// <summary>Nobody raises a building that stays as it was, and nobody draws a look that no level reaches.</summary>
    [Fact]
    public void WhatCanBeRaisedShowsIt()
    {
        var economy = new Economy(Path.Combine(AppContext.BaseDirectory, "assets", "economy"));
        Assert.All(economy.Buildings.Values, kind =>
        {
            var lastLook = Catalogue.Buildings.Where(building => building.Kind == $"{kind.Type}").Max(building => building.FromLevel);
            Assert.InRange(lastLook, Math.Min(2, kind.Levels.Count), kind.Levels.Count);
        });
    }

    [Fact]
    public void EveryPlaceOfCrimeHasAPicture()
    {
        var shops = Enum.GetNames<E_CrimeBuildingType>().Where(name => name != "none" && !name.StartsWith("depot_"));
        Assert.All(shops.Concat(Enum.GetNames<E_LootDepotType>()), name => Assert.Equal(name, Catalogue.FindBuilding(name).Name));
    }
}
