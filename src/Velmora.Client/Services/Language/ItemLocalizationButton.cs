using System.Diagnostics.CodeAnalysis;

namespace Velmora.Managers;

/// <summary>One of the languages to choose from, as those who speak it call it.</summary>
public sealed class ItemLocalizationButton : ToggleButton
{
    [SetsRequiredMembers]
    public ItemLocalizationButton(LanguageItem p_language)
    {
        languageData = p_language;
        (Name, Left, Right, Height) = (p_language.languageIsoCode, 0, 0, 116);
        (activeSprite, inactiveSprite) = (new SkinLook(new Skin.Row(IsChosen: true)), new SkinLook(new Skin.Row()));
        Children = [new Label(p_language.languageName, Letters.Name)];
    }

    public LanguageItem languageData { get; }
}
