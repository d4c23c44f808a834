namespace Velmora.Managers;

public sealed partial class PurchaseResearchPointsScreenManager
{
    public PurchaseResearchPointsScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        packs = [.. Enum.GetValues<E_ResearchPointsPacks>().Select(pack => new ResearchPointsPackCard(pack))];
        screenRectangle = new Panel
        {
            Width = 1180,
            Height = 680,
            Children =
            [
                new Row { Left = 36, Right = 36, Top = 120, Bottom = 44, Gap = 20, Children = packs },
                new TitleRibbon("purchase_research_points"),
                new CloseButton(),
            ],
        };
    }
}
