namespace Velmora.Managers;

public sealed partial class JobCompletedScreenManager
{
    public JobCompletedScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        underlayImage.Tapped = null;
        screenRectangle = new Node
        {
            Width = 1100,
            Height = 1500,
            Children =
            [
                mascotManager = new AnimatedCharacterManager(E_AnimatedCharacter.ladyJob)
                {
                    Width = 560, Top = 0,
                },
                new Panel
                {
                    Height = 960,
                    Bottom = 0,
                    Children =
                    [
                        new TitleRibbon("jobs_completed_title"),
                        screenMessageLabel = new Label("", Letters.Message) { Left = 70, Right = 70, Top = 96, Height = 120 },
                        new Row
                        {
                            Top = 250,
                            Height = 460,
                            Gap = 30,
                            Children =
                            [
                                new InnerPanel
                                {
                                    Width = 450,
                                    Height = 460,
                                    Children = [randomItemBox = new RandomItemBox(p_width: 330)],
                                },
                                new InnerPanel
                                {
                                    Width = 450,
                                    Height = 460,
                                    Children =
                                    [
                                        new Node { Width = 420, Height = 420, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Gold)) },
                                        cashIconImage = new Image(Pictures.Icon("cash")) { Width = 220, Y = 30 },
                                        cashRewardLabel = new Label("", Letters.Title) { Left = 20, Right = 20, Bottom = 30, Shrinks = true },
                                    ],
                                },
                            ],
                        },
                        thanksButton = new Button("crime_successful_thanks") { Width = 460, Bottom = 64, Tapped = ThanksButton },
                    ],
                },
            ],
        };
    }
}
