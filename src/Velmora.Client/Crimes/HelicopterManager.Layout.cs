using Velmora.Art.Vehicles;

namespace Velmora.Managers.Crimes;

public sealed partial class HelicopterManager
{
    private const double SIZE = 1.9;

    public HelicopterManager()
    {
        (Width, Height, IsTouchable, Order) = (0, 0, false, ABOVE_BUILDINGS);
        Children =
        [
            shadowBody = new Node { Width = 1, Height = 1, Scale = SIZE },
            body = new Node
            {
                Width = 1,
                Height = 1,
                Children =
                [
                    rope = new Node { Look = new Fill(Palette.PaleGold), Width = 4, Height = 0, Top = 0, Pivot = (0.5, 1) },
                    playerAvatar = new ProfileUIFrameViewManager(p_isSelfPlayersFrame: true, p_width: 110) { Position = onBoard },
                    hull = new Node { Width = 1, Height = 1, Scale = SIZE },
                    new Node
                    {
                        Width = 1,
                        Height = 1,
                        Y = Helicopter.RotorHeight * SIZE,
                        Scale = SIZE,
                        ScaleY = Helicopter.Flatness * SIZE,
                        Children = [rotor = new Node { Width = 1, Height = 1, Look = Drawn(Art.Catalogue.Find("helicopter_rotor")) }],
                    },
                ],
            },
        ];
    }

    private static PictureLook Drawn(Art.Picture p_picture) => new(p_picture, BoxWidth: 1, BoxHeight: 1);
}
