using SkiaSharp;
using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>A wide laboratory shows several of its levels side by side, and begins where the player is.</summary>
public sealed class WideResearch : IDisposable
{
    private readonly OnlineGame _game = new();

    [Fact]
    public void BeginsWhereThePlayerIsInEveryShape()
    {
        const int Row = 20;
        _game.Driver.SetPlayer(["research_lab=9"]);
        Open();
        var tree = SharedData.researchLabSO.researchTreeData;
        _game.Driver.SetPlayer([.. tree.Take(Row).SelectMany(row => row).Select(research => $"research={research.researchType}")]);
        Open();
        var next = $"{tree[Row][0].researchType}";
        foreach (var (width, height, levels) in new[] { (608, 1080, 1), (1920, 1080, 3), (1280, 960, 2), (608, 1080, 1) })
        {
            _game.Stage.Fit(new SKSizeI(width, height));
            Open();
            var list = _game.Stage.Shown.OfType<ResearchTreeScroller>().Single();
            var place = _game.Stage.Shown.OfType<ResearchNodeManager>().Single(node => node.Name == next).ScreenPosition.Y - list.ScreenPosition.Y;
            Assert.Equal((width, levels), (width, list.Columns));
            Assert.True(Math.Abs(place) < (list.Height - ResearchNodeManager.HEIGHT) / 2, $"At {width} it lies at {place:0}.");
        }

        void Open()
        {
            ScreensManager.Instance.CloseCurrentScreen();
            _game.Driver.Wait(1);
            ScreensManager.Instance.ShowScreen(E_ScreenName.ResearchLab);
            _game.Driver.Wait(1);
        }
    }

    public void Dispose() => _game.Dispose();
}
