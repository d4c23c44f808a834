using Velmora.Art;
using Velmora.Art.People;

namespace Velmora.Managers;

/// <summary>The boss who says what the dialog says. The head rises out of its frame, and the eyes blink.</summary>
internal sealed class DialogSpeaker : Node
{
    private readonly CharactersBlinkAnimation eyelids;

    public DialogSpeaker() =>
        Children = [eyelids = new CharactersBlinkAnimation(Eyelids(Catalogue.Bosses[0])) { Top = 0, Bottom = 0 }];

    /// <summary>By the name of the boss's picture.</summary>
    public string Boss
    {
        set
        {
            var boss = Catalogue.Bosses.First(boss => boss.Name == value);
            Look = new SkinLook(new Skin.Speaker(boss));
            eyelids.Look = Eyelids(boss);
        }
    }

    private static PictureLook Eyelids(Boss p_boss) => new(
        p_boss.ClosedEyes, (float)Velmora.Art.People.Boss.PortraitWidth, (float)Velmora.Art.People.Boss.PortraitHeight);
}
