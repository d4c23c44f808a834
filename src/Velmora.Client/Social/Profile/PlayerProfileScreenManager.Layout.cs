namespace Velmora.Managers;

public sealed partial class PlayerProfileScreenManager
{
    public PlayerProfileScreenManager()
        : base(E_ScreenType.BehindFull)
    {
        statisticRows = [.. statistics.Select(one => new ValueRow(one.Key, one.Icon) { Height = 92 })];
        screenRectangle = new Node
        {
            Look = new Fill(Palette.Night),
            Children =
            [
                new Panel
                {
                    Left = 24,
                    Right = 24,
                    Top = 66,
                    Bottom = 10,
                    Children =
                    [
                        titleLabel = new TitleRibbon(),
                        new CloseButton(),
                        loader = new RequestLoader
                        {
                            Ask = () => GameManager.API.PlayerProfile(Players.currentProfileRequested),
                            IsKnown = () => content!.IsActive,
                        },
                        content = new ScrollArea
                        {
                            Left = 26,
                            Right = 26,
                            Top = 124,
                            Bottom = 30,
                            Children =
                            [
                                new Column
                                {
                                    Left = 2,
                                    Right = 2,
                                    Top = 0,
                                    Gap = 20,
                                    Children =
                                    [
                                        poster = new ProfilePosterView(),
                                        clanInfoContainer = new ProfileClanView(),
                                        new Grid(columns: 2) { Left = 0, Right = 0, Gap = 12, Children = statisticRows },
                                    ],
                                },
                            ],
                        },
                    ],
                },
            ],
        };
    }
}
