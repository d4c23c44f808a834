namespace Velmora.Managers;

/// <summary>An attack: against whom or by whom, how it went, what it brought or cost, and whether it can be avenged.</summary>
public sealed class PVPLogItemCellView : Node
{
    private readonly ProfileUIFrameViewManager avatar;
    private readonly UsernameAndClanDisplayer names;
    private readonly Tag statusTag;
    private readonly Label trophiesText, timeStampText;
    private readonly CurrencyDisplayer[] currenciesDisplayers = [.. Enumerable.Range(0, 4).Select(_ => new CurrencyDisplayer())];
    private readonly Button revengeButton;

    public PVPLogItemCellView() => Children =
    [
        new ListRow { Left = 0, Right = 0, Top = 10, Bottom = 10 },
        avatar = new ProfileUIFrameViewManager(p_width: 130) { Left = 34, Top = 36 },
        names = new UsernameAndClanDisplayer { Left = 190, Right = 420, Top = 44 },
        timeStampText = new Label("", Letters.Hint with { Size = 30 }) { Left = 190, Right = 300, Top = 138, Align = Align.Left, Shrinks = true },
        new Row
        {
            Right = 40,
            Top = 44,
            Gap = 16,
            Children =
            [
                new Image(Pictures.Icon("trophy")) { Height = 50 },
                trophiesText = new Label("", Letters.Number with { Size = 44 }),
                statusTag = new Tag(),
            ],
        },
        new Row { Left = 40, Bottom = 36, Gap = 24, Children = currenciesDisplayers },
        revengeButton = new Button("pvp_logs_revenge", Tone.Red) { Right = 36, Top = 118, Width = 260, Height = 84 },
    ];

    public void SetData(PVPLog p_log, Action p_openProfile, Func<WssRequest?> p_revenge)
    {
        var hasWon = p_log.result is E_BattleResult.win;
        var colour = hasWon ? Palette.Green : Palette.Red;
        avatar.SetData(p_log.avatar, p_log.background, p_log.avatar_frame);
        avatar.Tapped = p_openProfile;
        names.DisplayUsernameAndClan(p_log.username, p_log.clan);
        (statusTag.Text, statusTag.Tone) =
            (LocalizationManager.GetKeyValue(hasWon ? "you_won_normal" : "you_lost_normal"), hasWon ? Tone.Green : Tone.Red);
        trophiesText.Text = p_log.trophies > 0 ? $"+{Notation.SpacedNumber(p_log.trophies)}" : Notation.SpacedNumber(p_log.trophies);
        trophiesText.Style = trophiesText.Style with
        {
            Colour = p_log.trophies > 0 ? Palette.Green : p_log.trophies < 0 ? Palette.Red : Palette.White,
        };
        timeStampText.Text = LocalizationManager.GetKeyValue(
            p_log.type == "your_attack" ? "pvp_logs_player_attack_new" : "pvp_logs_opponent_attack_new",
            ("{time_ago}", Notation.ShortDate(p_log.time_ago)));
        (revengeButton.IsActive, revengeButton.Asks) = (p_log.can_revenge, p_revenge);

        (string Icon, int Amount)[] all =
        [
            ("concrete", p_log.loot.concrete), ("steel", p_log.loot.steel), ("weed", p_log.loot.weed), ("cash", p_log.loot.cash),
        ];
        var loot = Array.FindAll(all, one => one.Amount != 0);
        foreach (var (i, displayer) in currenciesDisplayers.Index())
        {
            displayer.IsActive = i < loot.Length;
            if (displayer.IsActive)
            {
                displayer.DisplayLootedCurrency(
                    Pictures.Icon(loot[i].Icon), $"{(hasWon ? '+' : '-')}{Notation.SpacedNumber(loot[i].Amount)}", colour);
            }
        }
    }
}
