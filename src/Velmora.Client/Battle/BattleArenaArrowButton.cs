namespace Velmora.Managers;

/// <summary>Brings in a neighbour, and shows how long it must rest.</summary>
public sealed class BattleArenaArrowButton : TweenButton
{
    private readonly Node maskCoolDown;

    public BattleArenaArrowButton(bool p_left)
    {
        Name = p_left ? "left" : "right";
        (Width, Height, Look) = (132, 132, new SkinLook(new Skin.RoundKey(IsGold: true)));
        Children =
        [
            new Image(Pictures.Icon("back")) { Width = 88, ScaleX = p_left ? 1 : -1, Tint = Tint.Silhouette(Palette.PaleGold) },
            maskCoolDown = new Node
            {
                IsActive = false,
                Children = [new Node { Look = Look, Tint = Tint.Silhouette(Palette.Ink), Opacity = 0.65 }],
            },
        ];
    }

    /// <summary>From 1, when it was pressed, to 0. It gives way whoever has pressed it, also when the team fights by itself.</summary>
    public double CoolDown
    {
        set
        {
            if (value > 0 && !maskCoolDown.IsActive)
            {
                SimulateClickAnimation();
            }

            IsInteractable = !(maskCoolDown.IsActive = value > 0);
            maskCoolDown.Mask = value > 0 ? Mask.Dial(1 - value) : null;
        }
    }
}
