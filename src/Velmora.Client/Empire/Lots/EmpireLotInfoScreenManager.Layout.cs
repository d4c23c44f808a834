namespace Velmora.Managers;

public sealed partial class EmpireLotInfoScreenManager
{
    public EmpireLotInfoScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 900,
            Height = 640,
            Children =
            [
                new TitleRibbon("lot_info_title"),
                new CloseButton(),
                new LocalizeString("lot_info_message", Letters.Message) { Left = 70, Right = 70, Top = 116 },
                new Row
                {
                    Left = 70,
                    Right = 70,
                    Top = 250,
                    Height = 100,
                    Gap = 26,
                    Children =
                    [
                        cashValueLabel = new PriceTag("cash"),
                        buildingPermitsValueLabel = new PriceTag("building_permit") { Tapped = DisplayBuildingPermitTooltip },
                    ],
                },
                researchRequirementLabel = new Label("", Letters.Sentence) { Left = 70, Right = 70, Top = 384 },
                purchaseButton = new Button("lot_info_buy") { Width = 420, Bottom = 56 },
            ],
        };
    }
}
