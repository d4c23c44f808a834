using Velmora.Art;

namespace Velmora.Managers;

/// <summary>The bosses without a background, to stand in a dialog.</summary>
internal static class Portraits
{
    public static Look Bust(string p_name) => new PictureLook(
        Catalogue.Bosses.First(boss => boss.Name == p_name).Bust,
        (float)Velmora.Art.People.Boss.PortraitWidth,
        (float)Velmora.Art.People.Boss.PortraitHeight);
}
