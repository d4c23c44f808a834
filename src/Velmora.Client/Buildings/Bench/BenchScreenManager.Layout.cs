namespace Velmora.Managers;

public abstract partial class BenchScreenManager
{
    protected BenchScreenManager(Func<BenchData> p_bench)
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 12,
            Right = 12,
            Children =
            [
                scroller = new BenchScroller(p_bench) { Left = 20, Right = 20, Top = 128, Bottom = 18 },
                loader = new RequestLoader
                {
                    Ask = () => GameManager.API.BenchOverview(p_bench()),
                    IsKnown = () => p_bench().recipes.Count > 0,
                },
                new TitleRibbon($"{p_bench().BuildingType}_building_name_capital"),
                new CloseButton(),
            ],
        };
    }
}
