namespace Velmora.Managers;

public sealed partial class LanguageScreenManager
{
    public LanguageScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new FittedPanel
        {
            Width = 900,
            Children =
            [
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(70, 130, 70, 50),
                    Gap = 18,
                    Children =
                    [
                        .. languageButtonComponentList =
                        [
                            .. LocalizationManager.languagesList.Select(language => new ItemLocalizationButton(language)),
                        ],
                        new Node { Height = 10 },
                        confirmButtonComponent = new Button("ok_button")
                        {
                            Width = 420,
                            Asks = ConfirmSelectedLanguage,
                        },
                    ],
                },
                new TitleRibbon("dialog_language_upper"),
                new CloseButton(),
            ],
        };
    }
}
