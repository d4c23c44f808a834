namespace Velmora.Managers;

/// <summary>Over the first row of a level: which level of the laboratory opens it.</summary>
public sealed class ResearchLabLevelManager : Node
{
    private readonly Image lockImage;
    private readonly Label currentLevelLabel;

    public ResearchLabLevelManager()
    {
        (Left, Right, Top, Height) = (10, 10, 8, 104);
        Children =
        [
            new Row
            {
                Gap = 22,
                Children =
                [
                    lockImage = new Image(Pictures.Icon("lock")) { Height = 64 },
                    new LocalizeString("research_lab_building_name_capital", Letters.Name),
                    currentLevelLabel = new Label("", Letters.Name with { Colour = Palette.Gold }),
                ],
            },
        ];
    }

    public void SetData(int p_level, bool p_isLocked)
    {
        Look = new SkinLook(new Skin.Banner(p_isLocked ? Tone.Violet : Tone.Blue));
        lockImage.IsActive = p_isLocked;
        currentLevelLabel.Text = $"{LocalizationManager.GetKeyValue("level_upper")} {p_level}";
    }
}
