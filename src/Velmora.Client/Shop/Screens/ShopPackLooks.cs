using static Velmora.E_ShopPackType;

namespace Velmora.Managers;

/// <summary>The colour of each pack, and who stands for it.</summary>
internal static class ShopPackLooks
{
    public static (Tone Tone, string Speaker) Of(E_ShopPackType p_pack) => p_pack switch
    {
        legendary_madness => (Tone.Gold, "augustus"),
        red_criminal or red_hot => (Tone.Red, "vesna"),
        blue_criminal or blue_glue => (Tone.Blue, "kofi"),
        green_criminal or mean_green => (Tone.Green, "amara"),
        attack or pack_ready_for_pvp => (Tone.Red, "richie"),
        bookcase or random_read => (Tone.Violet, "viktor"),
        expansion_pack or great_help or production_tools => (Tone.Green, "gus"),
        quick_fix or helpful_tokens => (Tone.Blue, "leo"),
        crime_box or quick_journey => (Tone.Violet, "finn"),
        _ => (Tone.Blue, "lou"),
    };
}
