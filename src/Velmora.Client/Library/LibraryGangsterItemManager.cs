namespace Velmora.Managers;

public enum E_LibraryItemStatus
{
    assigned,
    notAssigned,

    /// <summary>Somebody has to sit on the chair above first.</summary>
    locked,
}

/// <summary>A chair in the library, and who sits on it.</summary>
public sealed class LibraryGangsterItemManager : TweenButton
{
    private readonly ProfileUIFrameViewManager avatar;
    private readonly Node emptyFrame;
    private readonly Image sign;
    private readonly WrittenLabel usernameLabel;
    private readonly Label statusLabel;

    public LibraryGangsterItemManager()
    {
        (Width, Height, animationTargetScale) = (530, 216, 0.96);
        Children =
        [
            new Row
            {
                Left = 26,
                Right = 20,
                Gap = 24,
                Children =
                [
                    avatar = new ProfileUIFrameViewManager(p_width: 150) { IsTouchable = false },
                    emptyFrame = new Node { Width = 150, Height = 150, Look = new SkinLook(new Skin.Well()), Children = [sign = new Image { Width = 76 }] },
                    new Column
                    {
                        Width = 310,
                        Gap = 4,
                        Children =
                        [
                            usernameLabel = new WrittenLabel(Letters.Name with { Size = 44 }),
                            statusLabel = new Label("", Letters.Hint with { Size = 32 }) { Left = 0, Right = 0, Align = Align.Left, MaxLines = 3 },
                        ],
                    },
                ],
            },
        ];
    }

    public E_LibraryItemStatus CurrentItemStatus { get; private set; }

    /// <param name="p_worker">Nobody, if nobody sits there.</param>
    /// <param name="p_description">What there is to say of him or of the chair.</param>
    public void SetData(E_LibraryItemStatus p_status, RecruitedFriend? p_worker, string p_description)
    {
        CurrentItemStatus = p_status;
        var isLocked = p_status is E_LibraryItemStatus.locked;
        Look = new SkinLook(new Skin.Row(IsChosen: p_status is E_LibraryItemStatus.assigned));
        Opacity = isLocked ? 0.6 : 1;
        sign.Look = Pictures.Icon(isLocked ? "lock" : "plus");
        (avatar.IsActive, emptyFrame.IsActive, usernameLabel.IsActive) = (p_worker is not null, p_worker is null, p_worker is not null);
        (usernameLabel.Text, statusLabel.Text) = (p_worker?.username ?? "", p_description);
        if (p_worker is not null)
        {
            avatar.SetData(p_worker.avatar, p_worker.background, p_worker.avatar_frame);
        }
    }
}
