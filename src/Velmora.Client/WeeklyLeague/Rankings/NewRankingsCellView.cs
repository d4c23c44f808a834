namespace Velmora.Managers;

/// <summary>A player in a ranking. A tap shows his profile.</summary>
public abstract class NewRankingsCellView : Node, ICell<LeaguePlayerItem>
{
    private readonly RankingRow row;
    private readonly PlaceMark position;
    private readonly ProfileUIFrameViewManager profileDisplayer;
    private readonly UsernameAndClanDisplayer usernameAndClan;

    /// <param name="p_columns">What this ranking is about.</param>
    protected NewRankingsCellView(params Node[] p_columns) => Children =
    [
        row = new RankingRow(
            PlayerProfileScreenManager.Open,
            new Row
            {
                Left = 18,
                Right = 22,
                Gap = 16,
                Children =
                [
                    position = new PlaceMark(p_width: 72),
                    profileDisplayer = new ProfileUIFrameViewManager(p_width: 104) { IsTouchable = false },
                    usernameAndClan = new UsernameAndClanDisplayer { Grow = 1 },
                    .. p_columns,
                ],
            }),
    ];

    public virtual void SetData(LeaguePlayerItem p_player)
    {
        row.SetData(p_player.username, p_player.IsOwn);
        position.Place = p_player.pos;
        profileDisplayer.SetData(p_player.avatar, p_player.background, p_player.avatar_frame);
        usernameAndClan.DisplayUsernameAndClan(p_player.username, p_player.clan);
    }
}

/// <summary>In the week: the power gained, and what the place is worth.</summary>
public sealed class WeeklyRankingsCellView : NewRankingsCellView
{
    private readonly Label score;
    private readonly LeagueRewardView reward;

    public WeeklyRankingsCellView()
        : this(new Label("", Letters.Number) { Width = 190, Align = Align.Right, Shrinks = true }, new LeagueRewardView())
    {
    }

    private WeeklyRankingsCellView(Label p_score, LeagueRewardView p_reward)
        : base(p_score, new Image(Pictures.Icon("power")) { Width = 44 }, p_reward) => (score, reward) = (p_score, p_reward);

    public override void SetData(LeaguePlayerItem p_player)
    {
        base.SetData(p_player);
        score.Text = $"+{Notation.SpacedNumber(p_player.score)}";
        reward.SetData(p_player.reward);
    }
}

/// <summary>Of all players: how much power and how many trophies they have.</summary>
public sealed class TopPlayersCellView : NewRankingsCellView
{
    public const double VALUES_WIDTH = 460;

    private readonly Label power, trophies;

    public TopPlayersCellView()
        : this(CreateLabel(), CreateLabel())
    {
    }

    private TopPlayersCellView(Label p_power, Label p_trophies)
        : base(new Row { Children = [Column("power", p_power), Column("trophy", p_trophies)] }) =>
        (power, trophies) = (p_power, p_trophies);

    public override void SetData(LeaguePlayerItem p_player)
    {
        base.SetData(p_player);
        (power.Text, trophies.Text) = (Notation.SpacedNumber(p_player.corvane_power), $"x{Notation.SpacedNumber(p_player.trophies)}");
    }

    private static Label CreateLabel() => new("", Letters.Number with { Size = 36 }) { Grow = 1, Align = Align.Left, Shrinks = true };

    private static Row Column(string p_icon, Label p_label) => new()
    {
        Width = VALUES_WIDTH / 2 - 5, Gap = 10, Children = [new Image(Pictures.Icon(p_icon)) { Width = 42 }, p_label],
    };
}
