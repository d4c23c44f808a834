namespace Velmora.Managers;

public sealed partial class WorkshopScreenManager
{
    public WorkshopScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 12,
            Right = 12,
            Children =
            [
                workshopScroller = new WorkshopScroller { Left = 20, Right = 20, Top = 128, Bottom = 18 },
                loader = new RequestLoader
                {
                    Ask = () => GameManager.API.WorkshopOverview(),
                    IsKnown = () => SharedData.workshopData.workshopItemDataList.Count > 0,
                },
                new TitleRibbon("workshop_building_name_capital"),
                new CloseButton(),
            ],
        };
    }
}
