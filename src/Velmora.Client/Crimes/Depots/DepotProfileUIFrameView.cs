namespace Velmora.Managers;

/// <summary>One place in a raid: who has it or that it is free, and what he feels.</summary>
public sealed class DepotProfileUIFrameView : Node
{
    private const double DOTS_SECONDS = 0.7;
    private const double REACTION_SECONDS = 3;

    private readonly ProfileUIFrameViewManager profileAvatarObject;
    private readonly Node loadingAvatarObject, emojiBubbleObject;
    private readonly Label playerNameLabel, loadingDots;
    private readonly Image emojiImage;
    private readonly RoutineHandle dotsAnimationHandle = new(), emojiReactionHandle = new();

    public DepotProfileUIFrameView()
    {
        (Width, Height, IsTouchable) = (150, 150, false);
        Children =
        [
            loadingAvatarObject = new Node
            {
                Look = new SkinLook(new Skin.Slot(Tone.Blue)),
                Children = [loadingDots = new Label("", Letters.Title) { Width = 110, X = 8, Align = Align.Left }],
            },
            profileAvatarObject = new ProfileUIFrameViewManager(p_width: 150) { IsActive = false },
            playerNameLabel = new Label("", Letters.OnMap with { Size = 30 }) { Bottom = -44, Width = 230, IsPlain = true, Shrinks = true },
            emojiBubbleObject = new Node
            {
                Width = 124,
                Height = 124,
                Position = (56, 78),
                Pivot = (0.2, 0),
                Scale = 0,
                Look = new SkinLook(new Skin.Bubble(Palette.PaleGold)),
                Children = [emojiImage = new Image { Width = 88 }],
            },
        ];
    }

    public DepotPlayerData? Player { get; private set; }

    public bool AreNamesShown
    {
        set => playerNameLabel.IsVisible = value;
    }

    public void SetData(DepotPlayerData p_player)
    {
        if (Player == p_player)
        {
            return;
        }

        Player = p_player;
        dotsAnimationHandle.Stop();
        playerNameLabel.Text = p_player.username;
        profileAvatarObject.SetData(p_player.avatar, p_player.background, p_player.avatarFrame);
        (profileAvatarObject.IsActive, loadingAvatarObject.IsActive) = (true, false);
        profileAvatarObject.Scale = 1;
        profileAvatarObject.ScaleFrom(0.3, 0.35, Ease.OutBack);
    }

    public void ShowLoading()
    {
        (Player, playerNameLabel.Text) = (null, "");
        (profileAvatarObject.IsActive, loadingAvatarObject.IsActive) = (false, true);
        Run(C_ShowDots(), dotsAnimationHandle, IfRunning.Keep);
    }

    public void ShowEmojiReaction(string p_emoji)
    {
        emojiImage.Look = Pictures.Icon($"{WireWords.Read<E_DepotEmojiType>(p_emoji)}");
        AudioManager.PlaySound("EmojiReaction");
        Run(C_React(), emojiReactionHandle, IfRunning.Keep);
    }

    private async Routine C_ShowDots()
    {
        for (var dots = 1; ; dots = dots % 3 + 1)
        {
            loadingDots.Text = new string('•', dots);
            await Wait.Seconds(DOTS_SECONDS);
        }
    }

    private async Routine C_React()
    {
        emojiBubbleObject.ScaleTo(1, 0.5, Ease.OutBack);
        await Wait.Seconds(REACTION_SECONDS);
        emojiBubbleObject.ScaleTo(0, 0.3, Ease.InQuad);
        await Wait.Seconds(0.3);
    }
}
