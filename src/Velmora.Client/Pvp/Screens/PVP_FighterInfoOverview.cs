namespace Velmora.Managers;

/// <summary>One of the two who are going to fight: who it is, how strong, and the two best bosses.</summary>
public sealed class PVP_FighterInfoOverview : Node
{
    private readonly ProfileUIFrameViewManager avatar;
    private readonly UsernameAndClanDisplayer names;
    private readonly Label trophiesText, corvaneTeamPowerText;
    private readonly BossCard[] strongestBosses = [new(244), new(244)];

    public PVP_FighterInfoOverview()
    {
        (Width, Height) = (552, 620);
        Children =
        [
            new InnerPanel(),
            avatar = new ProfileUIFrameViewManager(p_width: 130) { Left = 24, Top = 24, Tapped = () => ShowProfile?.Invoke() },
            names = new UsernameAndClanDisplayer { Left = 176, Right = 20, Top = 40 },
            new Row
            {
                Top = 178,
                Gap = 12,
                Children =
                [
                    new Image(Pictures.Icon("trophy")) { Height = 48 },
                    trophiesText = new Label("", Letters.Number) { Width = 120, Align = Align.Left, Shrinks = true },
                    new Image(Pictures.Icon("power")) { Height = 48 },
                    corvaneTeamPowerText = new Label("", Letters.Number) { Width = 180, Align = Align.Left, Shrinks = true },
                ],
            },
            new Row { Bottom = 26, Gap = 16, Children = strongestBosses },
        ];
    }

    public required Action ShowProfile { get; init; }

    public void DisplayInfo(string p_username, string p_clan, int p_trophies)
    {
        names.DisplayUsernameAndClan(p_username, p_clan);
        trophiesText.Text = Notation.SpacedNumber(p_trophies);
    }

    public void DisplayAvatar(int p_avatar, int p_background, bool p_goldenFrame) => avatar.SetData(p_avatar, p_background, p_goldenFrame);

    public void DisplayCorvanePower(int p_teamCorvanePower) => corvaneTeamPowerText.Text = Notation.SpacedNumber(p_teamCorvanePower);

    /// <summary>The strongest first. Only two have room.</summary>
    public void DisplayStrongestBosses(IEnumerable<OpponentBoss> p_bosses)
    {
        foreach (var (boss, card) in p_bosses.Zip(strongestBosses))
        {
            card.Display(WireWords.Read<E_BossType>($"boss_{boss.name}"), boss.color, p_level: 0, boss.rarity);
        }
    }
}
