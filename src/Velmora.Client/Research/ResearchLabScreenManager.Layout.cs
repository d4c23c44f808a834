namespace Velmora.Managers;

public sealed partial class ResearchLabScreenManager
{
    public ResearchLabScreenManager()
        : base(E_ScreenType.BehindUI, p_span: 3)
    {
        screenRectangle = new Panel
        {
            Left = 12,
            Right = 12,
            Children =
            [
                new TitleRibbon("research_lab_building_name_capital"),
                new Row
                {
                    Left = 50,
                    Right = 140,
                    MaxWidth = 1028,
                    Top = 92,
                    Height = 72,
                    Gap = 50,
                    Children =
                    [
                        Explained("respect_points_tooltip", new ResourceCounter(E_ResourceType.RespectPoints, "respect")),
                        Explained(
                            "research_points_tooltip",
                            new ResourceCounter(E_ResourceType.ResearchPoints, "research_points")
                            {
                                PlusTapped = OpenPurchaseResearchPointsScreen,
                            }),
                    ],
                },
                treeScroller = new ResearchTreeScroller { Left = 8, Right = 8, Top = 184, Bottom = 18 },
                loader = new RequestLoader
                {
                    Ask = () => GameManager.API.ResearchLabOverview(),
                    IsKnown = () => SharedData.researchLabSO.researchTreeData.Count > 0,
                },
                completedResearchObject = new Node
                {
                    Left = 8,
                    Right = 8,
                    Top = 184,
                    Bottom = 18,
                    IsActive = false,
                    StopsTouches = true,
                    Tapped = CompletedResearchAnimationFinishHandle,
                    Children =
                    [
                        new Node { Look = new Fill(Palette.Ink), Opacity = 0.82 },
                        new Node { Width = 1100, Height = 900, Look = new SkinLook(new Skin.Puff(Palette.Gold)), Opacity = 0.35 },
                        completedResearchIcon = new Node
                        {
                            Width = 420,
                            Height = 420,
                            Y = 110,
                            Look = new SkinLook(new Skin.Slot(Tone.Gold)),
                            Children = [completedResearchIconImage = new Image { Width = 320, Height = 320 }],
                        },
                        new LocalizeString("research_completed", Letters.Heading) { Y = -170 },
                        completedResearchNameLabel = new Label("", Letters.Title) { Y = -250 },
                    ],
                },
                new CloseButton(),
            ],
        };
    }

    private static TweenButton Explained(string p_key, ResourceCounter p_counter) => new()
    {
        Name = p_key,
        Grow = 1,
        animationTargetScale = 0.96,
        Tapped = () => TooltipManager.Instance.Explain(p_key, p_counter),
        Children = [p_counter],
    };
}
