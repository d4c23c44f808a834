namespace Velmora.Managers;

/// <summary>The player chooses the language. The game is loaded anew then, for every text on the screen changes.</summary>
public sealed partial class LanguageScreenManager : BaseScreenManager
{
    private readonly ItemLocalizationButton[] languageButtonComponentList;
    private readonly Button confirmButtonComponent;

    protected override void OnCreated() => Array.ForEach(languageButtonComponentList, button => button.Tapped = () => Choose(button));

    protected override void OnShown() =>
        Choose(Array.Find(languageButtonComponentList, button => button.languageData.languageIsoCode == LocalizationManager.LanguageToLoad));

    private void Choose(ItemLocalizationButton? p_chosen) =>
        Array.ForEach(languageButtonComponentList, button => button.Toggle(button == p_chosen));

    private WssRequest? ConfirmSelectedLanguage() =>
        Array.Find(languageButtonComponentList, button => button.active) is { } chosen
            ? GameManager.API.UpdateSettings("language", chosen.languageData.languageIsoCode)
            : null;
}
