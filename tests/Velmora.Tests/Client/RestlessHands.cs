using Velmora.Data;
using Velmora.Empire;
using Velmora.Managers;
using Velmora.Server.Players;

namespace Velmora.Tests;

/// <summary>
/// Somebody who taps, drags and types whatever there is, at any moment, over a connection that breaks now and then.
/// Nothing may fail, the server may refuse nothing that the game has offered, and in the end both agree about the city.
/// </summary>
public sealed class RestlessHands : IDisposable
{
    private const int Acts = 500;

    private static readonly string[] Words = ["Ann", "żó", "你好", "👍🏽", "<b>", "{0}", "\ud83d", " "];

    private readonly OnlineGame _game = new();
    private readonly List<string> _diary = [];

    private Random _chance = new(0);

    public RestlessHands() => Log.Written += Listen;

    private static IEnumerable<BaseBuildingManager> Buildings =>
        BuilderSystem.Instance.buildingDataList.Values.Select(building => building.buildingManager);

    private Point AnyPlace => (_chance.Next((int)_game.Stage.Width), _chance.Next((int)_game.Stage.Height));

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void BreakNothing(int seed)
    {
        _chance = new Random(seed);
        _game.Driver.SetPlayer(["cash=20000", "gold=500", "steel=2000", "concrete=2000"]);
        try
        {
            for (var i = 0; i < Acts; i++)
            {
                ActAnyhow();
                WaitUpTo(0.5);
            }

            ScreensManager.Instance.CloseAllScreens();
            BuilderSystem.Deselect();
            _game.Driver.Wait(10);
            Assert.Equal(_game.Server.Read(SharedData.userId, Describe), Describe(SharedData.resourcesData));
        }
        catch (Exception problem)
        {
            throw new InvalidOperationException(string.Join('\n', _diary.TakeLast(20)), problem);
        }
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        _game.Dispose();
    }

    private static string Describe(ResourcesData purse) => string.Join('\n', Buildings
        .Select(manager => manager.buildingData)
        .Select(one => $"{one.buildingId} {one.BuildingLevel} {one.GridPosition.xPos} {one.GridPosition.yPos} {one.UpgradeTime >= 0}")
        .Order()
        .Prepend($"{purse.Cash} {purse.Gold} {purse.Concrete} {purse.Steel}"));

    private static string Describe(Player player) => string.Join('\n', player.City.Buildings
        .Select(one => $"{one.Id} {one.Level} {one.X} {one.Y} {one.Upgrade.IsSet}")
        .Order()
        .Prepend(string.Join(' ', new[] { Total.Cash, Total.Gold, Total.Concrete, Total.Steel }.Select(total => player.Purse[total]))));

    private void Listen(LogLevel level, string line)
    {
        if (line.Contains("[GameAPI]"))
        {
            _diary.Add(line);
            Assert.DoesNotContain("Refused", line);
        }
    }

    private void ActAnyhow()
    {
        if (ScreensManager.Instance.simpleDialogScreen.Shows(E_simpleDialogType.Quitgame))
        {
            _game.Driver.GoBack();
        }

        switch (_chance.Next(20))
        {
            case 0 or 1:
                Tap(Any(Buildings));
                break;
            case 2 or 3:
                Drag(Any(Buildings));
                break;
            case 4:
                _game.Driver.GoBack();
                break;
            case 5:
                WaitUpTo(20);
                break;
            case 6:
                Note("tap anywhere");
                _game.Stage.Pointer.Tap(AnyPlace);
                break;
            case 7:
                _game.Stage.Pointer.Wheel(AnyPlace, (0, _chance.Next(-5, 6)));
                break;
            case 8:
                _game.Stage.Keyboard.Type(_chance.GetItems(Words, 1)[0]);
                _game.Stage.Keyboard.Press((Key)_chance.Next((int)Key.Z + 1), (Modifiers)_chance.Next(4));
                break;
            case 9 when _chance.Next(3) == 0:
                LetSomethingHappen();
                break;
            default:
                var button = Any(_game.Stage.Shown.OfType<Pressable>().Where(IsInFront));
                Tap(button);
                WaitUpTo(0.2);
                Tap(_chance.Next(3) == 0 ? button.Alive : null);
                break;
        }
    }

    private void LetSomethingHappen()
    {
        switch (_chance.Next(3))
        {
            case 0:
                _game.Server.Drop();
                break;
            case 1:
                _game.Driver.Pause(_chance.Next(1000));
                break;
            case 2:
                var question = _chance.GetItems(Enum.GetValues<E_simpleDialogType>(), 1)[0];
                Note($"{question}");
                ScreensManager.Instance.ShowSimpleDialog(question);
                break;
        }
    }

    private void Note(string act) => _diary.Add($"{_game.Stage.Time:F2} {act}");

    private void WaitUpTo(double seconds) => _game.Driver.Wait(_chance.NextDouble() * seconds);

    private bool IsInFront(Node node) => _game.Stage.Pointer.NodeAt(node.ScreenPosition) == node;

    private bool IsOnScreen(Point place) =>
        Math.Min(place.X, place.Y) > 0 && place.X < _game.Stage.Width && place.Y < _game.Stage.Height;

    private Node? Any(IEnumerable<Node> nodes)
    {
        var reachable = nodes.Where(node => IsOnScreen(node.ScreenPosition)).ToList();
        return reachable.Count == 0 ? null : reachable[_chance.Next(reachable.Count)];
    }

    private void Tap(Node? node)
    {
        if (node is not null)
        {
            Note($"tap {node.Name}");
            _game.Stage.Pointer.Tap(node.ScreenPosition);
        }
    }

    private void Drag(Node? node)
    {
        if (node is null)
        {
            return;
        }

        Note($"drag {node.Name}");
        var start = node.ScreenPosition;
        _game.Stage.Pointer.Down(start);
        for (var i = 0; i < 4; i++)
        {
            _game.Stage.Pointer.Move(start + (_chance.Next(-350, 350), _chance.Next(-450, 450)));
            WaitUpTo(0.2);
            if (_chance.Next(12) == 0)
            {
                _game.Driver.GoBack();
            }
        }

        _game.Stage.Pointer.Up();
    }
}
