namespace Velmora.Utility.UI;

public sealed class PortraitCellView : TweenButton
{
    private readonly ListRow frame;
    private readonly Image avatarImage, backgroundImage;
    private readonly Node check;

    public PortraitCellView() => Children =
    [
        frame = new ListRow { Left = 6, Right = 6, Top = 6, Bottom = 6 },
        backgroundImage = new Image { Width = 176, Height = 176 },
        avatarImage = new Image { Width = 176, Height = 176 },
        check = new Image(Pictures.Icon("check")) { Width = 60, Anchor = (0.86, 0.14) },
    ];

    public void SetData(int? p_avatar, int p_background, bool p_isChosen)
    {
        avatarImage.Look = p_avatar is { } avatar ? GameLocalDatabase.GetProfileAvatarSprite(avatar) : null;
        backgroundImage.Look = GameLocalDatabase.GetProfileBackgroundSprite(p_background);
        frame.IsChosen = check.IsActive = p_isChosen;
    }
}
