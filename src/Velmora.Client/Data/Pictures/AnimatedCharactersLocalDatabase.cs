using Velmora.Art;
using Velmora.Art.People.Guides;

namespace Velmora.Databases;

/// <summary>The guide to every name; an <see cref="Managers.AnimatedCharacterManager"/> brings it to life.</summary>
public static class AnimatedCharactersLocalDatabase
{
    public static Guide? GetAnimatedCharacterTemplate(E_AnimatedCharacter p_characterType) =>
        Catalogue.Guides.FirstOrDefault(guide => guide.Name == $"{p_characterType}");
}
