namespace Velmora.Managers;

public sealed partial class ClanSettingsScreenManager
{
    public ClanSettingsScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                new TitleRibbon("clan_settings"),
                new CloseButton(),
                loader = new Loader(),
                screenContent = new Node
                {
                    Left = 30,
                    Right = 30,
                    Top = 116,
                    Bottom = 24,
                    Children =
                    [
                        scrollRect = new ScrollArea { Bottom = 140, Children = [form = new ClanForm { HasFeaturedMessage = true }] },
                        new Button("save_upper") { Width = 640, Bottom = 6, Asks = SaveButton },
                    ],
                },
            ],
        };
    }
}
