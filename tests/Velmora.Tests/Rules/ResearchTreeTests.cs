namespace Velmora.Tests;

public sealed class ResearchTreeTests
{
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(5, 2, 1)]
    [InlineData(6, 3, 2)]
    [InlineData(17, 7, 3)]
    [InlineData(18, 8, 3)]
    [InlineData(19, 9, 4)]
    public void RowsFollowThePatternAndThreeMakeALevel(int place, int row, int laboratory) =>
        Assert.Equal((row, laboratory), (ResearchTree.RowOf(place), ResearchTree.LaboratoryLevelOf(place)));
}
