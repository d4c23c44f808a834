using SkiaSharp;
using Utility;
using Utility.GraphicalUtilities;
using Velmora.Art.People.Guides;
using Velmora.Data;
using Velmora.Managers;
using Velmora.Tweens;
using Velmora.Ui;
using Velmora.Utility;
using Velmora.Utility.UI;
using Velmora.WSS;

namespace Velmora.Tests;

/// <summary>What screens rely on when they use the shared widgets and effects.</summary>
public sealed class WidgetBehaviour : IDisposable
{
    private const double Scale = 0.25;

    private readonly Stage _stage = Game.CreateStage(new TestDevice(), Scale);

    public void Dispose() => _stage.Close();

    [Theory]
    [InlineData(true, true, 1)]
    [InlineData(false, true, 3)]
    [InlineData(false, false, 3)]
    public void GuidanceHearsClicks(bool rests, bool isInteractable, int expected)
    {
        var ear = Show(new Ear());
        var button = Show(new Button
        {
            disableAfterClick = rests,
            disableTimeAfterClick = 1,
            mustTriggerEvent = true,
            gotoButtonName = E_GotoButtonName.clan_league_tab,
            IsInteractable = isInteractable,
        });
        for (var i = 0; i < 3; i++)
        {
            Tap(button);
            Wait(0.2);
        }

        Assert.Equal(Enumerable.Repeat(E_GotoButtonName.clan_league_tab, expected), ear.Heard);
        Wait(1);
        Assert.Equal(rests || isInteractable, button.IsInteractable);
    }

    /// <summary>Also if the answer never comes, and without blinking when it comes at once.</summary>
    [Fact]
    public void ButtonAsksOneThingAtATime()
    {
        var requests = new List<WssRequest>();
        var button = Show(new Button());
        button.Asks = () =>
        {
            requests.Add(new("item_buy", p_responseSetter: null, ""));
            return requests[^1];
        };
        Tap(button);
        Tap(button);
        Wait(0.1);
        Assert.True(button.IsInteractable);
        Wait(0.5);
        Assert.False(button.IsInteractable);

        // Who taps now hasn't seen the answer yet.
        Assert.Single(requests).Drop();
        Wait(0.1);
        Tap(button);
        Assert.Single(requests);
        Wait(0.4);
        Tap(button);
        Assert.Equal(2, requests.Count);
    }

    [Fact]
    public void WhatAnAnswerBringsIntoTheButtonsPlaceIsSeenFirst()
    {
        var request = new WssRequest("item_buy", p_responseSetter: null, "");
        var button = Show(new Button { Asks = () => request });
        Tap(button);
        Wait(1);
        request.Drop();
        var bought = 0;
        var other = Show(new Button { Tapped = () => bought++ });
        Wait(0.1);
        Tap(other);
        Assert.Equal(0, bought);
        Wait(0.5);
        Tap(other);
        Assert.Equal(1, bought);
    }

    [Theory]
    [InlineData(true, 0.9)]
    [InlineData(false, 1)]
    public void ButtonGivesWayUnderTheFinger(bool isInteractable, double scale)
    {
        var button = Show(new Button { IsInteractable = isInteractable });
        _stage.Pointer.Down(button.ScreenPosition);
        Wait(0.1);
        Assert.Equal(scale, button.Scale, tolerance: 0.001);
        _stage.Pointer.Up();
        Wait(0.1);
        Assert.Equal(1, button.Scale, tolerance: 0.001);
    }

    [Theory]
    [InlineData(0.9, 0)]
    [InlineData(2.5, 1)]
    public void LongTapNeedsItsTime(double seconds, int expected)
    {
        var taps = 0;
        var trigger = Show(new LongTapTrigger { onLongTap = () => taps++ });
        _stage.Pointer.Down(trigger.ScreenPosition);
        Wait(seconds);
        _stage.Pointer.Up();
        Wait(2);
        Assert.Equal(expected, taps);
    }

    [Fact]
    public void FillBarCountsWhileItFills()
    {
        var bar = Show(new FillBar(Palette.Gold));
        bar.SetBarState(0, 0, 10, p_asInt: true);
        Assert.Equal("0 / 10", Text(bar));
        bar.AnimateFillBar(0.3f, 1.5f, 3, 10, p_asInt: true);
        Wait(0.8);
        Assert.Equal(("1 / 10", 0.16), (Text(bar), Math.Round(bar.Share, 2)));
        Wait(1);
        Assert.Equal(("3 / 10", 0.3), (Text(bar), Math.Round(bar.Share, 2)));
    }

    [Fact]
    public void SwipesHaveADirectionAndALength()
    {
        var reel = new Reel();
        var swipe = Show(new ShowreelHorizontalSwipe { target = reel });
        foreach (var way in new[] { -300, 300, 60 })
        {
            _stage.Pointer.Down(swipe.ScreenPosition);
            _stage.Pointer.Move(swipe.ScreenPosition + (way, 0));
            _stage.Pointer.Up();
        }

        Assert.Equal([1, 0], reel.Slides);
    }

    [Fact]
    public void WhoeverComesIntoTheLightStandsInTheMiddle()
    {
        BossData[] bosses = [.. new[] { E_BossType.boss_artie, E_BossType.boss_kofi, E_BossType.boss_vesna, E_BossType.boss_rex }
            .Select(boss => new BossData(boss, E_AttributeColor.red, bossRarityValue: 5, maxAttack: 1, maxDefense: 1))];
        BossData? inLight = null;
        var reel = Show(new ShowreelManager { Left = 0, Right = 0, Changed = boss => inLight = boss });
        reel.InitBossShowreel(bosses, p_first: 0);
        foreach (var (direction, expected) in new[] { (1, 1), (0, 0), (0, 3), (1, 0) })
        {
            reel.SlideShowreel(direction);
            reel.SlideShowreel(direction);
            Wait(0.7);
            Assert.Equal(bosses[expected], inLight);
            Assert.Contains(_stage.Shown, node =>
                node.ReadableText == inLight?.bossName && Math.Abs(node.ScreenPosition.X - reel.ScreenPosition.X) < 1);
        }
    }

    /// <summary>Also the one that comes while the last still moves up.</summary>
    [Fact]
    public void LinesOfTheTalkCanBeReadHoweverFastTheyCome()
    {
        var preview = Show(new MessagePreviewContainer { Left = 0, Right = 0 });
        for (var i = 0; i < 3; i++)
        {
            var answer = new ChatMessage { message = "Who's there?" };
            preview.Display([new ChatMessage { message = "Hello" }, answer], p_new: answer);
            Wait(0.05);
        }

        Wait(1);
        Assert.All(preview.Children, line => Assert.Equal((0, 1), (line.Y, line.Opacity)));
    }

    [Fact]
    public void FaderLeavesInactiveOnesAndForgetsALeavingThatTurnsRound()
    {
        var (seen, unseen) = (new Node(), new Node { IsActive = false });
        var fader = Show(new SpritesRendererFader { Children = [seen, unseen] });
        fader.AddSprite(seen);
        fader.AddSprite(unseen);
        var left = 0;
        fader.Fade(p_in: false, 0.5, () => left++);
        Wait(0.3);
        fader.Fade(p_in: true, 0.5);
        Wait(0.6);
        Assert.Equal((0, 1), (left, seen.Opacity));
        fader.Fade(p_in: false, 0.5, () => left++);
        Wait(0.6);
        Assert.Equal((1, 0, 1), (left, seen.Opacity, unseen.Opacity));
        fader.Clear();
        Assert.Equal(0, unseen.Opacity);
    }

    [Fact]
    public void MascotComesSlowlyAndGoesFast()
    {
        var mascot = Show(new AnimatedCharacterManager(Velmora.Art.Catalogue.Guides[0]));
        Wait(0.5);
        Assert.Equal(1, mascot.Opacity);
        mascot.SetMaterialInitialState();
        mascot.ShowMascot(true);
        Wait(0.2);
        Assert.InRange(mascot.Opacity, 0.3, 0.9);
        Wait(0.3);
        mascot.ShowMascot(false);
        Wait(0.25);
        Assert.Equal(0, mascot.Opacity);
    }

    [Fact]
    public void MascotRestsItsWavingHandBehindTheHip()
    {
        var guide = Velmora.Art.Catalogue.Guides[0];
        using var screen = new SKBitmap((int)(_stage.Width * Scale), (int)(_stage.Height * Scale));
        Show(new AnimatedCharacterManager(guide) { Width = Guide.Width });
        Wait(0.1);
        Assert.True(ReachesBesideElbow());
        Wait(5);
        Assert.False(ReachesBesideElbow());

        bool ReachesBesideElbow()
        {
            _stage.Draw(screen.PeekPixels());
            var beside = (int)(((_stage.Width - Guide.Width) / 2 + guide.Elbow.X + 60) * Scale);
            return Enumerable.Range(0, screen.Height).Any(y => screen.GetPixel(beside, y) != SKColors.Black);
        }
    }

    [Fact]
    public void ShowcaseKeepsProportions()
    {
        var picture = Pictures.Icon("item_grenade");
        var showcase = Show(new Showcase(p_height: 340) { Picture = picture });
        var image = showcase.Children.OfType<Image>().Single();
        Assert.Equal(picture.Size!.Value.Width / picture.Size.Value.Height, image.Width / image.Height, precision: 3);
    }

    private static string Text(Node node) => node.Children.OfType<Label>().Single().Text;

    private T Show<T>(T node)
        where T : Node
    {
        _stage.Scenes.Add(new EmptyScene { Children = [node] });
        Wait(0.05);
        return node;
    }

    private void Tap(Node node)
    {
        _stage.Pointer.Down(node.ScreenPosition);
        _stage.Pointer.Up();
    }

    private void Wait(double seconds) => _stage.Play(seconds);

    private sealed class Ear : Node
    {
        public List<E_GotoButtonName> Heard { get; } = [];

        protected internal override void OnCreated() => WhileAlive(TweenButton.onButtonWasClicked, Heard.Add);
    }

    private sealed class Reel : IHorizontalSwipeable
    {
        public List<int> Slides { get; } = [];

        public void SlideShowreel(int p_direction) => Slides.Add(p_direction);
    }
}
