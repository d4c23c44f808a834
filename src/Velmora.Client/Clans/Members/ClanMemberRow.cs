namespace Velmora;

/// <summary>Somebody in a list of a clan's members: his place, who he is and his trophies. A tap shows his profile.</summary>
public abstract class ClanMemberRow : Node
{
    private readonly RankingRow row;
    private readonly PlaceMark place;
    private readonly ProfileUIFrameViewManager face;
    private readonly Label username, role, trophies;

    /// <param name="p_columns">What else the list tells of him.</param>
    protected ClanMemberRow(params Node[] p_columns) => Children =
    [
        row = new RankingRow(
            PlayerProfileScreenManager.Open,
            new Row
            {
                Left = 22,
                Right = 26,
                Gap = 18,
                Children =
                [
                    place = new PlaceMark(p_width: 62),
                    face = new ProfileUIFrameViewManager(p_width: 104) { IsTouchable = false },
                    new Column
                    {
                        Grow = 1,
                        Gap = 2,
                        Children =
                        [
                            username = new WrittenLabel(Letters.Name),
                            role = new Label("", Letters.Hint with { Size = 30 }) { Left = 0, Right = 0, Align = Align.Left },
                        ],
                    },
                    new Image(Pictures.Icon("trophy")) { Width = 46 },
                    trophies = new Label("", Letters.Number) { Width = 120, Align = Align.Left, Shrinks = true },
                    .. p_columns,
                ],
            }),
    ];

    protected void Show(
        int p_place, string p_username, string p_role, int p_avatar, int p_background, bool p_hasGoldenFrame, int p_trophies)
    {
        row.SetData(p_username, p_username == SharedData.username);
        username.Text = p_username;
        place.Place = p_place;
        face.SetData(p_avatar, p_background, p_hasGoldenFrame);
        (role.Text, trophies.Text) = (p_role, $"x{Notation.SpacedNumber(p_trophies)}");
    }
}
