namespace Velmora.Managers;

/// <summary>A research in the tree. Its frame says how it stands: green is done, gold can be had now, grey is locked.</summary>
public sealed class ResearchNodeManager : TweenButton
{
    public const double WIDTH = 364;
    public const double HEIGHT = 220;

    private static readonly Tint locked = Tint.Grey(0.7);

    private readonly Image researchIconImage, doneMarker;
    private readonly Label researchNameLabel, researchPointsLabel;
    private readonly Badge redMarker;
    private readonly Node priceGroup;

    private ResearchNodeData? research;

    public ResearchNodeManager()
    {
        (Width, Height, animationTargetScale, Tapped) = (WIDTH, HEIGHT, 0.96, OnResearchNodeClick);
        Children =
        [
            researchIconImage = new Image { Width = 150, Height = 104, Top = 16 },
            researchNameLabel = new Label("", Letters.SmallName) { Left = 14, Right = 14, Top = 122, Shrinks = true },
            priceGroup = new Row
            {
                Bottom = 10,
                Height = 40,
                Gap = 8,
                Children =
                [
                    new Image(Pictures.Icon("research_points")) { Height = 38 },
                    researchPointsLabel = new Label("", Letters.SmallNumber),
                ],
            },
            doneMarker = new Image(Pictures.Icon("check")) { Height = 48, Bottom = 6 },
            redMarker = new Badge { Right = -8, Top = -12 },
        ];
    }

    public void SetData(ResearchNodeData p_research)
    {
        var before = research?.researchType == p_research.researchType ? research.researchStatus : p_research.researchStatus;
        research = p_research;
        (Name, researchNameLabel.Text) = ($"{p_research.researchType}", p_research.ResearchName);
        researchIconImage.Look = ResearchPictures.Of(p_research.researchType);
        researchPointsLabel.Text = Notation.SpacedNumber(p_research.researchPointsRequired);
        var isMissing = SharedData.resourcesData.ResearchPoints < p_research.researchPointsRequired;
        researchPointsLabel.Style = Letters.SmallNumber with { Colour = isMissing ? Palette.Red : Palette.White };
        ShowStatus(p_research.researchStatus, p_hasChanged: before != p_research.researchStatus);
    }

    private void ShowStatus(E_ResearchStatus p_status, bool p_hasChanged)
    {
        Look = new SkinLook(new Skin.Slot(p_status switch
        {
            E_ResearchStatus.completed => Tone.Green,
            E_ResearchStatus.available => Tone.Gold,
            E_ResearchStatus.unlocked => Tone.Blue,
            _ => Tone.Grey,
        }));
        researchIconImage.Name = $"{p_status}";
        researchIconImage.Tint = p_status == E_ResearchStatus.locked ? locked : null;
        researchNameLabel.Opacity = p_status == E_ResearchStatus.locked ? 0.6 : 1;
        redMarker.Text = p_status == E_ResearchStatus.available ? "!" : "";
        doneMarker.IsActive = p_status == E_ResearchStatus.completed;
        priceGroup.IsActive = !doneMarker.IsActive && research!.researchPointsRequired > 0;
        if (p_hasChanged)
        {
            Node marker = doneMarker.IsActive ? doneMarker : redMarker;
            marker.Scale = 1;
            marker.ScaleFrom(0, 1, Ease.OutBounce);
        }
    }

    private void OnResearchNodeClick()
    {
        if (research is null or { researchType: E_ResearchType.unknown })
        {
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue("unknown_research_message"));
            return;
        }

        ScreensManager.Instance.Screen<ResearchInfoScreenManager>().SetScreenData(research);
        ScreensManager.Instance.ShowScreen(E_ScreenName.ResearchInfo);
    }
}
