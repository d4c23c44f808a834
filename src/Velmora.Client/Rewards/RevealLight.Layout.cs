using Velmora.Art.Rooms;

namespace Velmora.Managers;

public sealed partial class RevealLight
{
    public RevealLight()
    {
        IsTouchable = false;
        Children =
        [
            new Backdrop(Pictures.Place(RevealStage.View)),
            dark = new Node { FillsWindow = true, Look = new Fill(Palette.Ink), Opacity = DARKNESS },
            leftFog = new Fog(p_mirrored: false),
            rightFog = new Fog(p_mirrored: true),
            glow = Lamp(),
            rays = Lamp(),
            otherRays = Lamp(),
            sparks = new Particles { Y = MIDDLE, Width = 0, Height = 0 },
            flash = new Node { FillsWindow = true, Look = new Fill(Palette.White), Opacity = 0 },
        ];
    }

    private static Image Lamp() => new() { Width = CentredLook.BREADTH, Height = CentredLook.BREADTH, Y = MIDDLE, Opacity = 0 };

    /// <summary>White at first; then it takes on the colour of who is behind it.</summary>
    private sealed class Fog : Node
    {
        private static readonly PictureLook cloud = new(RevealStage.Fog, 1242, 900);

        private readonly Image white, coloured;

        public Fog(bool p_mirrored)
        {
            (Width, Height, Y) = (1863, 1350, p_mirrored ? -90 : -270);
            Children = [white = new Image(cloud) { Width = 1863, Opacity = 0 }, coloured = new Image(cloud) { Width = 1863, Opacity = 0 }];
            white.ScaleX = coloured.ScaleX = p_mirrored ? -1 : 1;
        }

        public SKColor Colour
        {
            set => coloured.Look = new ShadedLook(cloud, value);
        }

        /// <summary>Comes up, takes on its colour and moves away to one side.</summary>
        public Motion Part(double p_x, double p_seconds)
        {
            (X, white.Opacity, coloured.Opacity) = (0, 0.5, 0.9);
            return Together(
                MoveXTo(p_x, p_seconds + 1.6, Ease.OutSine),
                white.FadeFrom(0, 2), InOrder(Rest(p_seconds - 0.6), white.FadeTo(0, 1.2)),
                coloured.FadeFrom(0, 1.2).Delayed(p_seconds - 0.6), InOrder(Rest(p_seconds + 0.6), coloured.FadeTo(0, 1)));
        }
    }
}
