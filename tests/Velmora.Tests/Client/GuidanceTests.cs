using Velmora.Managers;
using Velmora.Managers.Crimes;
using Velmora.Ui;

namespace Velmora.Tests;

/// <summary>The hand that shows players where to go.</summary>
public sealed class GuidanceTests : IDisposable
{
    private readonly OnlineGame _game = new();

    private static GoToPointer Hand => Assert.Single(GoToManager.Instance.Children.OfType<GoToPointer>());

    [Fact]
    public void HandLeadsThroughMapsListsAndScreens()
    {
        _game.Driver.Tap("crimes");
        _game.Driver.Wait(1.5);
        GoToManager.Instance.StartGoto("empire", "steel_factory", "building_menu_upgrade", "upgrade");
        Follow("empire", "steel_factory", "building_menu_upgrade", "upgrade");

        // It lies far below in the list.
        GoToManager.Instance.StartGoto("shop", "buy_university");
        Follow("shop", "buy_university");
    }

    [Fact]
    public void HandGoesWhenThePlayerDoesSomethingElse()
    {
        GoToManager.Instance.StartGoto("shop", "buy_university");
        _game.Driver.Wait(0.3);
        Assert.Equal("shop", Hand.Target?.Name);
        _game.Driver.Tap("bag");
        _game.Driver.Wait(0.3);
        Assert.Null(Hand.Target);
        Assert.Equal(0, Hand.Opacity);
    }

    /// <summary>The boss mansion stands behind the headquarters, where the bubble with the cash is.</summary>
    [Fact]
    public void HandFindsWhatLiesUnderAnotherBuildingsBubble()
    {
        _game.Driver.SetPlayer(["headquarter=6", "boss_mansion=1", "days=3"]);
        _game.Driver.Tap("mail");
        _game.Driver.Wait(1);
        GoToManager.Instance.StartGoto("boss_mansion", "building_menu_upgrade");
        Follow("boss_mansion", "boss_mansion", "building_menu_upgrade");
    }

    /// <summary>Below the price stands the name of the next building, and above the menu's entries that of the selected one.</summary>
    [Theory]
    [InlineData("shop", "buy_weapon_storage")]
    [InlineData("steel_factory", "building_menu_produce")]
    public void HandHidesNoWords(params string[] way)
    {
        GoToManager.Instance.StartGoto(way);
        foreach (var name in way[..^1])
        {
            _game.Driver.Tap(name);
            _game.Driver.Wait(1.5);
        }

        Assert.Equal(way[^1], Hand.Target?.Name);
        var hand = Hand.Children[^1].ScreenPosition;
        Assert.DoesNotContain(_game.Stage.Shown.OfType<Label>(), label =>
            label is { Text.Length: > 0, IsReachable: true } && label.ScreenPosition - hand is var apart
            && Math.Abs(apart.X) < label.TextWidth / 2 + 50 && Math.Abs(apart.Y) < 50);
    }

    /// <summary>The headquarters' third level needs a steel factory of the second.</summary>
    [Theory]
    [InlineData(1, "steel_factory")]
    [InlineData(2, "headquarter")]
    public void QuestLeadsToWhatABuildingWaitsFor(int factory, string expected)
    {
        _game.Driver.SetPlayer(["headquarter=2", $"steel_factory={factory}"]);
        _game.Driver.Wait(1);
        Assert.Equal(["empire", expected, "building_menu_upgrade", "upgrade"], QuestGuide.WayOf(E_QuestKey.headquarter));
    }

    /// <summary>Of a player who has everything and can pay for more. Depots come and go, so only those that stand there count.</summary>
    [Fact]
    public void EveryQuestWithAGoButtonCanBeFound()
    {
        _game.Driver.SetPlayer(
        [
            .. Enum.GetNames<E_EmpireBuildingType>().Skip(1).Select(name => $"{name}=1"),
            .. Enum.GetNames<E_BossType>().Skip(1).Select(name => $"{name}=20"),
            "cash=9000000", "gold=9000", "headquarter=12", "vip=5", "casino_chips=900", "research=car_robbery_skills", "days=2",
        ]);
        _game.Driver.Pause(3600); // The casino earns chips.
        _game.Driver.Tap("crimes");
        _game.Driver.Wait(2);
        var depots = CrimesManager.Instance!.crimeBuildingsList.Select(place => $"{place.depotType}").ToList();
        var lost = Enum.GetValues<E_QuestKey>()
            .Where(quest => !$"{quest}".StartsWith("depot_") || depots.Contains($"{quest}"))
            .OrderBy(quest => quest is E_QuestKey.pvp_auto_battle) // It ends in the middle of a fight.
            .Select(quest => WhereTheWayEnds(QuestGuide.WayOf(quest)))
            .OfType<string>()
            .ToList();
        Assert.True(lost.Count == 0, string.Join(Environment.NewLine, lost));
    }

    public void Dispose() => _game.Dispose();

    private void Follow(params string[] names)
    {
        foreach (var name in names)
        {
            for (var waited = 0.0; Hand.Target?.Name != name && waited < 5; waited += 0.1)
            {
                _game.Driver.Wait(0.1);
            }

            Assert.Equal(name, Hand.Target?.Name);
            _game.Driver.Wait(0.5);
            _game.Stage.Pointer.Tap(Hand.Target!.ScreenPosition);
        }

        Assert.Null(Hand.Target);
    }

    /// <returns>What the hand never came to point at; nothing if it shows the whole way.</returns>
    private string? WhereTheWayEnds(string[] way)
    {
        ScreensManager.Instance.CloseAllScreens();
        GoToManager.Instance.StartGoto(way);
        for (var waited = 0.0; way.Length > 0 && Hand.Target?.Name != way[^1]; waited += 0.5)
        {
            if (waited > 10)
            {
                return $"{string.Join(' ', way)}: only {Hand.Target?.Name}";
            }

            if (Hand.Target is { } target)
            {
                _game.Stage.Pointer.Tap(target.ScreenPosition);
            }

            _game.Driver.Wait(0.5);
        }

        return null;
    }
}
