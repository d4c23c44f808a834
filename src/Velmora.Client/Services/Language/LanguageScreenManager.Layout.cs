namespace Velmora.Managers;

public sealed partial class LanguageScreenManager
{
    public LanguageScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 900,
            Children =
            [
                new TitleRibbon("dialog_language_upper"),
                new CloseButton(),
                new Column
                {
                    Top = 120,
                    Bottom = 50,
                    Left = 70,
                    Right = 70,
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
            ],
        };
    }
}
