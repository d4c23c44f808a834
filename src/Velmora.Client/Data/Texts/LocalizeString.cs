namespace Utility.Localization;

/// <summary>A label with a fixed text in the player's language.</summary>
public sealed class LocalizeString(string p_localizationKey, TextStyle p_style) : Label("", p_style)
{
    protected override void OnCreated()
    {
        WhileAlive(LocalizationManager.OnLanguageDataUpdated, LocalizeText);
        LocalizeText();
    }

    private void LocalizeText() => Text = LocalizationManager.GetKeyValue(p_localizationKey);
}
