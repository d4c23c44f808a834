namespace Velmora.Managers;

public sealed partial class OnlineRewardDisplayer
{
    private const double BOX_WIDTH = 150;

    public OnlineRewardDisplayer() => Children =
    [
        new InnerPanel(),
        rewardContainer = new Node
        {
            Children =
            [
                randomItemBox = new RandomItemBox(BOX_WIDTH) { Left = 14 },
                stars = new StarRow { Left = 240, Top = 22 },
                messageText = new Label("", Letters.Sentence with { Size = 36 })
                {
                    Left = 240, Right = 350, Top = 64, Align = Align.Left, MaxLines = 2,
                },
                timeBar = new ProgressBar(Palette.Cyan) { Left = 240, Right = 350, Bottom = 30, Height = 48 },
                claimButton = new Button("claim_button", Tone.Gold) { Name = "online reward", Right = 26, Width = 296, Tapped = ClaimButton },
            ],
        },
        noRewardContainer = new Column
        {
            Gap = 16,
            Children =
            [
                new LocalizeString("quests_next_reward", Letters.Sentence with { Size = 38 }),
                nextDayTimerText = new Label("", Letters.Title),
            ],
        },
    ];
}
