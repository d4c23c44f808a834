namespace Velmora.Managers;

public sealed partial class UpgradeCollectionItemScreenManager
{
    public UpgradeCollectionItemScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 12,
            Right = 12,
            Children =
            [
                itemCard = new BossCard(width: 300) { Left = 50, Top = 120, IsTouchable = false },
                new Column
                {
                    Left = 390,
                    Top = 126,
                    Gap = 14,
                    Children =
                    [
                        levelText = new GainLabel("xp") { Left = 0 },
                        corvanePowerText = new GainLabel("power") { Left = 0 },
                        attackText = new GainLabel("duel") { Left = 0 },
                        defenceText = new GainLabel("shield") { Left = 0 },
                        experienceBar = new ProgressBar(Palette.Gold) { Left = 0, Width = 760, Height = 46 },
                    ],
                },
                screenSubtitle = new Label("", Letters.Sentence with { Size = 34 }) { Left = 40, Right = 40, Width = 1080, Top = 548 },
                duplicatesScroller = new DuplicatesScroller { Left = 40, Right = 40, Top = 660, Bottom = 170, Picked = Toggle },
                noDuplicatesPanel = new Column
                {
                    Top = 800,
                    Gap = 40,
                    Children =
                    [
                        noDuplicatesMessageText = new Label("", Letters.Message) { Width = 900 },
                        noDuplicatesButton = new Button { Width = 520, Tapped = NoDuplicatesActionButton },
                    ],
                },
                upgradeButton = new Button("item_upgrade_confirm") { Width = 620, Bottom = 36, Icon = "cash", Tapped = ProceedWithUpgrade },
                screenTitle = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }
}
