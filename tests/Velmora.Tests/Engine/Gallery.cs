using Velmora.Driving;
using Velmora.Ui;

namespace Velmora.Tests;

/// <summary>The widgets without the game: each can be seen and touched alone.</summary>
public sealed class Gallery : Scene
{
    private readonly Switch music;
    private readonly Button key;
    private readonly ScrollArea area;

    public Gallery()
    {
        Look = new Fill(Palette.Night);
        Children =
        [
            new Column
            {
                Top = 40,
                Gap = 30,
                Children =
                [
                    Side([key = new Button { Text = "PRESS" }, new Button { Text = "NO", IsInteractable = false }]),
                    Side([music = new Switch(), new Switch { IsOn = true }, new InputField { Width = 300 }]),
                    new ProgressBar(Palette.Gold) { Width = 200, Share = 0.6 },
                    Side(
                    [
                        Icon(), Icon(tint: Tint.Grey()), Icon(tint: Tint.Silhouette(Palette.Ink)), Icon(turn: 30),
                        Icon(mask: Mask.Circle), Icon(mask: Mask.Dial(0.3)),
                    ]),
                    area = new ScrollArea
                    {
                        Width = 700,
                        Height = 200,
                        Children = [new Column { Gap = 10, Children = [.. Enumerable.Range(1, 9).Select(Line)] }],
                    },
                ],
            },
        ];
    }

    [Fact]
    public void Works()
    {
        var stage = new Stage(new TestDevice(), width: 900, height: 800);
        stage.Scenes.Add(this);
        using var driver = new Driver(stage, AppContext.BaseDirectory);
        driver.Tap("Switch");
        driver.Drag("Line 3", 0, 100);
        driver.Wait(1);
        Assert.True(music.IsOn);
        Assert.True(area.Offset > 90);
        stage.Pointer.Down(key.ScreenPosition);
        driver.Wait(0.1);
        driver.Shot("gallery.png");
    }

    private static Row Side(Node[] nodes) => new() { Gap = 30, Children = nodes };

    private static Label Line(int number) => new($"Line {number}", Letters.Name);

    private static Node Icon(Tint? tint = null, Mask? mask = null, double turn = 0) => new()
    {
        Width = 110,
        Height = 110,
        Mask = mask,
        Children = [new Image(Pictures.Icon("gold")) { Width = 110, Tint = tint, Turn = turn }],
    };
}
