namespace Velmora.Managers;

/// <summary>Over the first row that a higher laboratory opens: which level that is.</summary>
public sealed class ResearchLabLevelManager : Node
{
    private readonly Label currentLevelLabel;

    public ResearchLabLevelManager()
    {
        (Left, Right, Top, Height, Look) = (10, 10, 8, 104, new SkinLook(new Skin.Banner(Tone.Violet)));
        Children =
        [
            new Row
            {
                Gap = 22,
                Children =
                [
                    new Image(Pictures.Icon("lock")) { Height = 64 },
                    new LocalizeString("research_lab_building_name_capital", Letters.Name),
                    currentLevelLabel = new Label("", Letters.Name with { Colour = Palette.Gold }),
                ],
            },
        ];
    }

    public void SetData(int p_level) => currentLevelLabel.Text = $"{LocalizationManager.GetKeyValue("level_upper")} {p_level}";
}
