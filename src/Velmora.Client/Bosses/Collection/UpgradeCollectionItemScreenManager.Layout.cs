namespace Velmora.Managers;

public sealed partial class UpgradeCollectionItemScreenManager
{
    public UpgradeCollectionItemScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut, p_span: 2)
    {
        screenRectangle = new CollectionFrame
        {
            Content =
            [
                new Node
                {
                    Top = 0,
                    Width = 1194,
                    Height = 730,
                    Children =
                    [
                        itemCard = new BossCard(p_width: 420) { Left = 56, Top = 120, IsTouchable = false },
                        stats = new ItemStats { Left = 530, Right = 56, Top = 130 },
                    ],
                },
                new InnerPanel
                {
                    Left = 30,
                    Right = 30,
                    Top = 730,
                    Bottom = 190,
                    Children =
                    [
                        screenSubtitle = new Label("", Letters.Sentence with { Size = 36 }) { Top = 24, Width = 1040, MaxLines = 2 },
                        duplicatesScroller = new DuplicatesScroller
                        {
                            Left = 20, Right = 20, Top = 124, Bottom = 14, Chosen = selectedItemsIds, Picked = Toggle,
                        },
                        noDuplicatesPanel = new Column
                        {
                            Gap = 40,
                            Children =
                            [
                                noDuplicatesMessageText = new Label("", Letters.Message) { Width = 900 },
                                noDuplicatesButton = new Button(p_colour: Tone.Gold)
                                {
                                    Name = "more", Width = 520, Tapped = CollectionScreenManager.OpenSource,
                                },
                            ],
                        },
                    ],
                },
                upgradeButton = new Button { Name = "merge", Width = 660, Height = 124, Bottom = 36, Icon = "cash", Tapped = ProceedWithUpgrade },
                screenTitle = new TitleRibbon(),
            ],
        };
    }
}
