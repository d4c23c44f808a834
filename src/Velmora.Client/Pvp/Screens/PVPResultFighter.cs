namespace Velmora.Managers;

/// <summary>One of the two who have fought.</summary>
public sealed class PVPResultFighter : Node
{
    private readonly ProfileUIFrameViewManager avatar;
    private readonly UsernameAndClanDisplayer names;

    public PVPResultFighter()
    {
        (Width, Height) = (500, 430);
        Children =
        [
            new InnerPanel(),
            WinnerFrame = new Node
            {
                Children =
                [
                    new Node { Left = -6, Right = -6, Top = -6, Bottom = -6, Look = new SkinLook(new Skin.Row(true)) },
                    new Image(Pictures.Icon("crown")) { Top = -84, Width = 130 },
                ],
            },
            avatar = new ProfileUIFrameViewManager(p_width: 220) { Top = 50, Tapped = () => ShowProfile?.Invoke() },
            names = new UsernameAndClanDisplayer { Left = 30, Right = 30, Top = 300, IsCentred = true },
        ];
    }

    public required Action ShowProfile { get; init; }

    /// <summary>Only around the winner.</summary>
    public Node WinnerFrame { get; }

    public void DisplayInfo(string p_username, string p_clan) => names.DisplayUsernameAndClan(p_username, p_clan);

    public void DisplayAvatar(int p_avatar, int p_background, bool p_goldenFrame) => avatar.SetData(p_avatar, p_background, p_goldenFrame);
}
