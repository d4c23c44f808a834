namespace Velmora.Managers;

/// <summary>The way to a game of the casino.</summary>
public sealed class CasinoGameCard : TweenButton
{
    private static readonly TextStyle name = Letters.Name with { Size = 62, Edge = Palette.Ink, EdgeWidth = 10 };

    private readonly Node pictures;
    private readonly Image lockIcon;
    private readonly Label nameLabel;
    private readonly Badge marker;
    private readonly string nameKey;

    /// <param name="p_nameKey">What it is called.</param>
    /// <param name="p_light">Its colour.</param>
    /// <param name="p_screen">What it opens.</param>
    /// <param name="p_pictures">From its middle.</param>
    public CasinoGameCard(string p_nameKey, SKColor p_light, E_ScreenName p_screen, params Node[] p_pictures)
    {
        (nameKey, Name, animationTargetScale) = (p_nameKey, $"{p_screen}", 0.96);
        (Width, Height, Look) = (566, 664, new SkinLook(new Skin.LitCard(p_light)));
        Tapped = () => Open(p_screen);
        Children =
        [
            pictures = new Node { Mask = Mask.Box, Left = 14, Right = 14, Top = 14, Bottom = 14, Children = p_pictures },
            new Node { Left = 14, Right = 14, Bottom = 14, Height = 170, Look = new SkinLook(new Skin.Shade(Skin.Edge.Bottom, 0.92)) },
            lockIcon = new Image(Pictures.Icon("lock")) { Width = 220, Y = 50, IsActive = false },
            nameLabel = new Label("", name)
            {
                Left = 26, Right = 26, Bottom = 26, Height = 100, MaxLines = 2,
            },
            marker = new Badge { Text = "!", Top = -10, Right = 2, IsActive = false },
        ];
    }

    public bool HasMarker
    {
        set => marker.IsActive = value;
    }

    /// <summary>Then it says what opens it.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            (field, lockIcon.IsActive, pictures.Opacity) = (value, value, value ? 0.35 : 1);
            ShowName();
        }
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowName();
    }

    private void ShowName()
    {
        nameLabel.Shrinks = !IsLocked;
        (nameLabel.Text, nameLabel.Style) = IsLocked
            ? (LocalizationManager.GetKeyValue("higher_lower_locked_message"), Letters.Sentence with { Colour = Palette.Red })
            : (LocalizationManager.GetKeyValue(nameKey), name);
    }

    private void Open(E_ScreenName p_screen)
    {
        if (!IsLocked)
        {
            ScreensManager.Instance.ShowScreen(p_screen, p_hidePreviousQueuedScreen: true);
        }
    }
}
