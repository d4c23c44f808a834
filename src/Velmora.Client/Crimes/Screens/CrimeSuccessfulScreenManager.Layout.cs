namespace Velmora.Managers.Crimes;

public sealed partial class CrimeSuccessfulScreenManager
{
    private const int MOST_LOOT = 3;

    public CrimeSuccessfulScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        lootItemList = [.. Enumerable.Range(0, MOST_LOOT).Select(_ => new InventoryItemCellView { Width = 330, Height = 440 })];
        underlayImage.Tapped = null;
        screenRectangle = new Panel
        {
            Width = 1100,
            Height = 1420,
            Children =
            [
                new TitleRibbon("crime_successful_title"),
                crimeInfoLabel = new Label("", Letters.Message) { Left = 70, Right = 70, Top = 96, Height = 110 },
                new Node { Width = 760, Height = 340, Top = 220, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Gold)) },
                buildingImage = new Image { Width = 560, Height = 320, Top = 226 },
                buildingLevelLabel = new Label("", Letters.Name) { Top = 566 },
                levelProgressBar = new ProgressBar(Palette.Cyan) { Width = 576, Top = 628 },
                lootLabel = new LocalizeString("crime_successful_loot", Letters.Heading) { Top = 700 },
                lootGroup = new Row { Top = 760, Height = 440, Gap = 12, Children = lootItemList },
                thanksButton = new Button("crime_successful_thanks") { Width = 460, Bottom = 56, Tapped = ThanksButton },
                skipAnimationOverlay = new Node { StopsTouches = true, Tapped = ShowLoot },
            ],
        };
    }
}
