namespace Velmora;

/// <summary>Somebody in a list of a clan's members: his place, who he is and his trophies. A tap shows his profile.</summary>
public abstract class ClanMemberRow : Node
{
    private readonly TweenButton _row;
    private readonly ListRow _border;
    private readonly PlaceMark _place;
    private readonly ProfileUIFrameViewManager _face;
    private readonly Label _username, _role, _trophies;

    private string _shownName = "";

    /// <param name="columns">What else the list tells of him.</param>
    protected ClanMemberRow(params Node[] columns) => Children =
    [
        _row = new TweenButton
        {
            Top = 5,
            Bottom = 5,
            animationTargetScale = 0.98,
            Tapped = () => PlayerProfileScreenManager.Open(_shownName),
            Children =
            [
                _border = new ListRow(),
                new Row
                {
                    Left = 22,
                    Right = 26,
                    Gap = 18,
                    Children =
                    [
                        _place = new PlaceMark(width: 62),
                        _face = new ProfileUIFrameViewManager(width: 104) { IsTouchable = false },
                        new Column
                        {
                            Grow = 1,
                            Gap = 2,
                            Children =
                            [
                                _username = new WrittenLabel(Letters.Name),
                                _role = new Label("", Letters.Hint with { Size = 30 }) { Left = 0, Right = 0, Align = Align.Left },
                            ],
                        },
                        new Image(Pictures.Icon("trophy")) { Width = 46 },
                        _trophies = new Label("", Letters.Number) { Width = 120, Align = Align.Left, Shrinks = true },
                        .. columns,
                    ],
                },
            ],
        },
    ];

    protected void Show(int place, string username, string role, int avatar, int background, bool hasGoldenFrame, int trophies)
    {
        _shownName = _row.Name = _username.Text = username;
        _border.IsChosen = username == SharedData.username;
        _place.Place = place;
        _face.SetData(avatar, background, hasGoldenFrame);
        (_role.Text, _trophies.Text) = (role, $"x{Notation.SpacedNumber(trophies)}");
    }
}
