using Velmora.Art.Audio;

namespace Velmora.Gallery;

internal sealed class SoundsPage() : Page(
    "Sounds",
    Section(
        "Sounds and music",
        "AudioManager.PlaySound(\"CashCollect\"). Play several at once to hear whether they go together; loops last until you stop them.",
        [
            new Button("", Tone.Red) { Text = "Silence", Width = 400, tapSound = "", Tapped = StopAll },
            .. Sounds.Names.Chunk(3).Select(names => Side([.. names.Select(Player)])),
        ]))
{
    private static Node Player(string p_name) => new Button(p_colour: Tone.Blue)
    {
        Text = p_name,
        Width = 352,
        Height = 76,
        tapSound = "",
        Tapped = () => AudioManager.PlaySound(p_name),
    };

    private static void StopAll()
    {
        foreach (var name in Sounds.Names)
        {
            AudioManager.StopSound(name);
        }
    }
}
