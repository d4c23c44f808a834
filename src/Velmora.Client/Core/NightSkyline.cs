using Velmora.Art.Scenery;

namespace Velmora;

/// <summary>
/// The city across the water, with the game's name in neon over it and traffic on the bridge. It fills the screen behind
/// whatever greets the player.
/// </summary>
public sealed class NightSkyline : Node
{
    private const int CARS = 7;
    private readonly Image nameSign;

    public NightSkyline() => Children =
    [
        new Backdrop(Pictures.Place(NightCity.View), Pictures.Place(NightCity.Outskirts)),
        .. Enumerable.Range(0, CARS).Select(i => new Car(i)),
        nameSign = new Image(new PictureLook(NameSign.View, (float)NameSign.Width, (float)NameSign.Height)) { Top = 130 },
    ];

    /// <summary>Now and then a tube loses its contact for a moment.</summary>
    protected override void OnStarted()
    {
        var flicker = InOrder([.. ((double[])[0.55, 1, 0.7, 1]).Select(light => nameSign.FadeTo(light, 0.06))]).Prepared();
        var lostContact = Add(new RandomTimeAnimationPlay(flicker) { minTime = 1, maxTime = 8 });
        flicker.Then(lostContact.PlayAnimationAtRandomTime);
        lostContact.PlayAnimationAtRandomTime();
    }

    /// <summary>The lights of one car, which drives from one bank to the other for ever.</summary>
    private sealed class Car : Image
    {
        private const double MARGIN = 60;

        private readonly int index;

        public Car(int p_index)
            : base(new PictureLook(p_index % 2 == 0 ? CarLights.Front : CarLights.Back, CarLights.Size, CarLights.Size))
        {
            index = p_index;
            (Left, Top) = (-MARGIN, NightCity.BridgeDeck - CarLights.Size / 2 - 5);
        }

        protected override void OnStarted()
        {
            var (left, right) = (-MARGIN - Stage.Margin.X, NightCity.Width + Stage.Margin.X);
            var (start, end) = index % 2 == 0 ? (right, left) : (left, right);
            var drive = Animate(start, end, seconds: 11 + index * 1.7, x => X = x, Ease.Linear).Repeated();
            drive.JumpTo(index * 2.9);
        }
    }
}
