using Velmora.Art.Quarters.Desert;

namespace Velmora.Managers.Campaign;

public sealed partial class CampaignAreaManager
{
    private static readonly SKColor inactiveColor = new(0x78, 0x68, 0xa8);

    public CampaignAreaManager(CityArea p_area)
    {
        var (corner, middle) = (p_area.Corner.OnMap, p_area.Middle.OnMap);
        var marks = Enumerable.Range(1, AreaStageInfo.BOSS_STAGE).Select(stage => (
            Marker: stage == AreaStageInfo.BOSS_STAGE ? new CampaignBossStageManager(stage) : new CampaignStageManager(stage),
            Place: p_area.StageAt(stage).OnMap,
            Path: p_area.PathTo(stage).Select(dot => new Image { Position = dot.OnMap, IsTouchable = false }).ToArray()));
        stagesManagers = [.. marks.Select(mark =>
        {
            (mark.Marker.Position, mark.Marker.pathPoint) = (mark.Place, mark.Path);
            return mark.Marker;
        })];
        number = p_area.Number;
        groundLook = new CentredLook(p_area.View);
        FocusPosition = middle + (0, 100);
        areaSprite = new Image
        {
            Width = CentredLook.BREADTH,
            Height = CentredLook.BREADTH,
            Position = corner,
            Tapped = SelectArea,
            TouchArea = TouchArea.Polygon([.. p_area.Outline.Select(place => place.OnMap - corner)]),
            Children = [darkness = new Image(new ShadedLook(groundLook, inactiveColor)) { IsTouchable = false }],
        };
        Children =
        [
            activeAreaButton = new Node
            {
                Name = $"area {number}",
                Width = 300,
                Height = 96,
                KeepsSize = 0.5,
                Position = middle - (0, 172),
                IsActive = false,
                Tapped = SelectArea,
                Children =
                [
                    activeAreaButtonRenderer = new Image(),
                    new Row
                    {
                        Gap = 12,
                        Children =
                        [
                            inactiveAreaLocker = new Image(Pictures.Icon("lock")) { Height = 68 },
                            activeAreaLabel = new Label("", Letters.Name),
                        ],
                    },
                ],
            },
            stages = new Node { IsActive = false, Children = [.. stagesManagers.SelectMany(stage => stage.pathPoint), .. stagesManagers] },
        ];
        (Width, Height, stages.Width, stages.Height) = (0, 0, 0, 0);
    }
}
