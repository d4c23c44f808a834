namespace Velmora.Ui;

/// <summary>What one wants to know of a clan at a glance.</summary>
public sealed class ClanFacts : Column
{
    private readonly Fact _medals, _members, _type, _trophies, _language, _leader;

    private string _leaderName = "";

    public ClanFacts()
    {
        (Left, Right, Gap) = (0, 0, 12);
        Children =
        [
            Line(_medals = new("clan_medals", "medal"), _members = new("clan_members", "hat"), _type = new("clan_entry", "lock")),
            Line(_trophies = new("clan_trophies", "trophy"), _language = new("clan_language", "chat"), _leader = new("clan_leader", "crown")),
        ];
        _medals.Tapped = () => TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue("clan_medal_tooltip"), _medals);
        _leader.Tapped = () => PlayerProfileScreenManager.Open(_leaderName);
    }

    /// <summary>How one comes in, and the colour that says it.</summary>
    public static (string Text, SKColor Colour) Describe(E_ClanType type) => type is E_ClanType.invite
        ? (LocalizationManager.GetKeyValue("invite_only_upper"), Rgb(0xff6300))
        : (LocalizationManager.GetKeyValue("open_upper"), Palette.Green);

    public void Show(ClanOverviewData clan)
    {
        _medals.Text = $"x{Notation.SpacedNumber(clan.clanMedals)}";
        _members.Text = $"{clan.membersDataList.Count} / {clan.membersMax}";
        (_type.Text, _type.Colour) = Describe(clan.clanType);
        _trophies.Text = Notation.SpacedNumber(clan.requiredTrophies);
        _language.Text = LocalizationManager.GetKeyValue($"language_{clan.languageIsoCode}");
        _leader.Text = _leaderName = clan.leaderData.username;
        _leader.Show(clan.leaderData);
    }

    private static Row Line(params Fact[] facts) => new() { Left = 0, Right = 0, Height = 96, Gap = 12, Children = facts };

    private static SKColor Rgb(uint colour) => new(0xff000000 | colour);

    private sealed class Fact : TweenButton
    {
        private readonly Label _value;
        private readonly Image _icon;
        private readonly ProfileUIFrameViewManager _face;

        public Fact(string key, string icon)
        {
            (Name, Grow, animationTargetScale, Look) = (key, 1, 0.96, new SkinLook(new Skin.InnerPanel()));
            Children =
            [
                _icon = new Image(Pictures.Icon(icon)) { Left = 16, Width = 62 },
                _face = new ProfileUIFrameViewManager(width: 68) { Left = 14, IsActive = false, IsTouchable = false },
                new LocalizeString(key, Letters.Hint with { Size = 26 })
                {
                    Left = 92, Right = 10, Top = 12, Align = Align.Left, Shrinks = true,
                },
                _value = new Label("", Letters.SmallName with { Colour = Palette.PaleGold })
                {
                    Left = 92, Right = 10, Bottom = 10, Align = Align.Left, IsPlain = true, Shrinks = true,
                },
            ];
        }

        public string Text
        {
            set => _value.Text = value;
        }

        public SKColor Colour
        {
            set => _value.Style = _value.Style with { Colour = value };
        }

        public void Show(ClanMemberData member)
        {
            (_icon.IsActive, _face.IsActive) = (false, true);
            _face.SetData(member.avatar, member.background, member.avatarFrame);
        }
    }
}
