namespace Velmora.Ui;

/// <summary>A box to tick, with what it means beside it.</summary>
public sealed class CheckBox : Toggle
{
    private readonly Node box;

    public CheckBox(string p_key)
    {
        Height = 76;
        Children =
        [
            new Row
            {
                Left = 0,
                Right = 0,
                Gap = 22,
                Children =
                [
                    box = new Node { Width = 64, Height = 64 },
                    new LocalizeString(p_key, Letters.Sentence) { Grow = 1, Align = Align.Left, Shrinks = true },
                ],
            },
        ];
        ShowState();
    }

    protected override void ShowState()
    {
        box.Look = new SkinLook(new Skin.CheckBox(IsOn));
        box.Scale = IsPressed ? 0.9 : 1;
    }

    protected override void OnPointerClick(Touch p_touch)
    {
        AudioManager.PlaySound("ButtonTap");
        base.OnPointerClick(p_touch);
    }
}
