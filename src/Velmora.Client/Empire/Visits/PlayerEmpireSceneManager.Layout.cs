namespace Velmora.Empire;

public sealed partial class PlayerEmpireSceneManager
{
    public PlayerEmpireSceneManager()
    {
        Look = new Fill(Palette.Night);
        rootMapObject = map = new CityMap(lots = new Node { Order = double.MinValue, Width = 0, Height = 0 });
        Children =
        [
            map,
            new TrafficManager(map),
            new Node
            {
                Top = 40,
                Left = 24,
                Right = 24,
                MaxWidth = 1194,
                Height = 120,
                StopsTouches = true,
                Look = new SkinLook(new Skin.Panel()),
                Children =
                [
                    canvasTitleLabel = new Label("", Letters.Title) { Left = 60, Right = 60, Shrinks = true, IsPlain = true },
                ],
            },
            unknownHint = new EmptyListHint("empire_unknown", "empire") { IsActive = false },
            new Button("go_back") { Bottom = 60, Width = 480, Tapped = GoBackButton },
        ];
    }
}
