namespace Velmora.Managers;

public sealed partial class ClanRecruitPopUpScreenManager
{
    public ClanRecruitPopUpScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1040,
            Height = 1060,
            Children =
            [
                clanNameLabel = new TitleRibbon { IsPlain = true },
                new CloseButton(),
                emblem = new ClanEmblem(p_width: 330) { Top = 96 },
                new Row
                {
                    Left = 60,
                    Right = 60,
                    Top = 460,
                    Gap = 34,
                    Children =
                    [
                        new Column
                        {
                            Gap = 10,
                            Width = 220,
                            Children =
                            [
                                userProfileView = new ProfileUIFrameViewManager(p_width: 190) { Tapped = ShowLeaderProfileButton },
                                clanLeaderNameLabel = new Label("", Letters.SmallName)
                                {
                                    Left = 0, Right = 0, IsPlain = true, Shrinks = true,
                                },
                            ],
                        },
                        new Well
                        {
                            Grow = 1,
                            Height = 280,
                            Children =
                            [
                                clanRecruitMessageLabel = new Label("", Letters.Sentence with { Size = 38 }) { Left = 36, Right = 36 },
                            ],
                        },
                    ],
                },
                new Row
                {
                    Bottom = 60,
                    Gap = 36,
                    Children =
                    [
                        new Button("clan_view", Tone.Blue) { Width = 400, Tapped = ShowClanProfileButton },
                        new Button("join_upper") { Width = 400, Asks = JoinThisClanButton },
                    ],
                },
            ],
        };
    }
}
