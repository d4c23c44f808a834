using Velmora.Empire;
using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>What there is to see after each way from one scene to another.</summary>
public sealed class SceneMoves : IDisposable
{
    private const string City = "map bag shop";

    private static readonly E_GameScenes[] Others =
        [E_GameScenes.CrimesMap, E_GameScenes.CampaignMap, E_GameScenes.PVPBattleArena, E_GameScenes.PlayerEmpireMap];

    private readonly OfflineGame _game = new();
    private readonly KeyValuePair<E_GameScenes, Func<BaseSceneManager>>[] _real = [.. GameSceneManager.scenes];
    private bool _isReady = true;

    public SceneMoves()
    {
        foreach (var scene in Others)
        {
            GameSceneManager.scenes[scene] = () => new TestMap(this);
        }
    }

    private string Sight
    {
        get
        {
            var nodes = _game.Stage.Shown.ToHashSet();
            var names = nodes.Select(node => node.Name).ToHashSet();
            var isDark = nodes.Any(node => node is { Look: Fill, Parent: MasterCanvasManager });
            var map = !isDark && nodes.Contains(CameraManager.Current!) ? "map " : "";
            return (map + string.Join(' ', new[] { "energy", "bag", "shop", "InventoryScreenManager" }.Where(names.Contains))).Trim();
        }
    }

    [Theory]
    [InlineData(E_GameScenes.CrimesMap, false, "map energy bag shop", City)]
    [InlineData(E_GameScenes.CrimesMap, true, "shop InventoryScreenManager", "shop InventoryScreenManager")]
    [InlineData(E_GameScenes.CampaignMap, false, "map energy shop", City)]
    [InlineData(E_GameScenes.PVPBattleArena, true, "map energy", City)]
    [InlineData(E_GameScenes.PlayerEmpireMap, true, "map", "shop InventoryScreenManager")]
    public void BarsAndScreensFollowTheScene(E_GameScenes scene, bool isBagOpen, string there, string back)
    {
        API.GameAPI.OnUserBuildingsDataReceived.Raise(
            JSONNode.Parse("""{"buildings": [{"id": 7, "type": "fountain", "level": 1, "x": 0, "y": 0}]}"""));
        BuilderSystem.Instance.Select(BuilderSystem.Instance.buildingDataList[7]);
        if (isBagOpen)
        {
            ScreensManager.Instance.ShowScreen(E_ScreenName.Inventory);
        }

        Move(scene);
        Assert.Equal(there, Sight);
        Assert.Null(BuilderSystem.CurrentBuildingSelected);
        Move(E_GameScenes.EmpireMap);
        Assert.Equal(back, Sight);
        ScreensManager.Instance.CloseAllScreens();
        _game.Driver.Wait(0.5);
        Assert.Equal(City, Sight);
    }

    [Fact]
    public void ItStaysDarkUntilThereIsSomethingToSee()
    {
        _isReady = false;
        Move(E_GameScenes.CampaignMap);
        Assert.Equal(1, GameManager.screenTransition.Opacity);
        _isReady = true;
        _game.Driver.Wait(1);
        Assert.Equal(0, GameManager.screenTransition.Opacity);
    }

    public void Dispose()
    {
        Array.ForEach(Others, scene => GameSceneManager.scenes.Remove(scene));
        Array.ForEach(_real, scene => GameSceneManager.scenes[scene.Key] = scene.Value);
        _game.Dispose();
    }

    private void Move(E_GameScenes scene)
    {
        GameSceneManager.Instance.MoveToScene(scene, p_unloadPreviousScene: scene == E_GameScenes.EmpireMap);
        _game.Driver.Wait(1.5);
    }

    private sealed class TestMap : BaseSceneManager
    {
        private readonly SceneMoves _test;

        public TestMap(SceneMoves test)
        {
            _test = test;
            Children = [rootMapObject = new CameraManager()];
            hudElements = new Node { Name = "energy" };
        }

        public override bool IsReady => _test._isReady;
    }
}
