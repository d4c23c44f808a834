namespace Velmora.Ui;

/// <summary>What one wants to know of a clan at a glance.</summary>
public sealed class ClanFacts : Column
{
    private readonly Fact medals, members, type, trophies, language, leader;

    private string leaderName = "";

    public ClanFacts()
    {
        (Left, Right, Gap) = (0, 0, 12);
        Children =
        [
            Line(medals = new("clan_medals", "medal"), members = new("clan_members", "hat"), type = new("clan_entry", "lock")),
            Line(trophies = new("clan_trophies", "trophy"), language = new("clan_language", "chat"), leader = new("clan_leader", "crown")),
        ];
        medals.Tapped = () => TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue("clan_medal_tooltip"), medals);
        leader.Tapped = () => PlayerProfileScreenManager.Open(leaderName);
    }

    /// <summary>How one comes in, and the colour that says it.</summary>
    public static (string Text, SKColor Colour) Describe(E_ClanType p_type) => p_type is E_ClanType.invite
        ? (LocalizationManager.GetKeyValue("invite_only_upper"), Rgb(0xff6300))
        : (LocalizationManager.GetKeyValue("open_upper"), Palette.Green);

    public void Show(ClanOverviewData p_clan)
    {
        medals.Text = $"x{Notation.SpacedNumber(p_clan.clanMedals)}";
        members.Text = $"{p_clan.membersDataList.Count} / {p_clan.membersMax}";
        (type.Text, type.Colour) = Describe(p_clan.clanType);
        trophies.Text = Notation.SpacedNumber(p_clan.requiredTrophies);
        language.Text = LocalizationManager.GetKeyValue($"language_{p_clan.languageIsoCode}");
        leader.Text = leaderName = p_clan.leaderData.username;
        leader.Show(p_clan.leaderData);
    }

    private static Row Line(params Fact[] p_facts) => new() { Left = 0, Right = 0, Height = 96, Gap = 12, Children = p_facts };

    private static SKColor Rgb(uint p_colour) => new(0xff000000 | p_colour);

    private sealed class Fact : TweenButton
    {
        private readonly Label valueLabel;
        private readonly Image icon;
        private readonly ProfileUIFrameViewManager face;

        public Fact(string p_key, string p_icon)
        {
            (Name, Grow, animationTargetScale, Look) = (p_key, 1, 0.96, new SkinLook(new Skin.InnerPanel()));
            Children =
            [
                icon = new Image(Pictures.Icon(p_icon)) { Left = 16, Width = 62 },
                face = new ProfileUIFrameViewManager(p_width: 68) { Left = 14, IsActive = false, IsTouchable = false },
                new LocalizeString(p_key, Letters.Hint with { Size = 26 })
                {
                    Left = 92, Right = 10, Top = 12, Align = Align.Left, Shrinks = true,
                },
                valueLabel = new Label("", Letters.SmallName with { Colour = Palette.PaleGold })
                {
                    Left = 92, Right = 10, Bottom = 10, Align = Align.Left, IsPlain = true, Shrinks = true,
                },
            ];
        }

        public string Text
        {
            set => valueLabel.Text = value;
        }

        public SKColor Colour
        {
            set => valueLabel.Style = valueLabel.Style with { Colour = value };
        }

        public void Show(ClanMemberData p_member)
        {
            (icon.IsActive, face.IsActive) = (false, true);
            face.SetData(p_member.avatar, p_member.background, p_member.avatarFrame);
        }
    }
}
