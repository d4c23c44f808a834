namespace Velmora.Managers;

public abstract partial class BenchScreenManager
{
    /// <param name="p_bench">What it shows.</param>
    /// <param name="p_purse">A counter of what is paid with only here, if there is such a thing.</param>
    protected BenchScreenManager(Func<BenchData> p_bench, Counter? p_purse = null)
        : base(E_ScreenType.BehindUI, p_span: 3)
    {
        var purse = new Node { Top = 122, Height = 70, Children = p_purse is null ? [] : [p_purse], IsActive = p_purse is not null };
        screenRectangle = new Panel
        {
            Left = 12,
            Right = 12,
            Children =
            [
                purse,
                scroller = new BenchScroller(p_bench)
                {
                    ColumnWidth = 1186, Left = 12, Right = 12, Top = p_purse is null ? 128 : 208, Bottom = 18,
                },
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
