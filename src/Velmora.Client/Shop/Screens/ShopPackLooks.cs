using static Velmora.E_ShopPackType;

namespace Velmora.Managers;

/// <summary>The colour of each pack, and who stands for it. Nobody sells two: they may lie one below the other.</summary>
internal static class ShopPackLooks
{
    public static (Tone Tone, string Speaker) Of(E_ShopPackType p_pack) => p_pack switch
    {
        legendary_madness => (Tone.Gold, "augustus"),
        red_criminal => (Tone.Red, "vesna"),
        red_hot => (Tone.Red, "ruby"),
        attack => (Tone.Red, "richie"),
        pack_ready_for_pvp => (Tone.Red, "tyron"),
        blue_criminal => (Tone.Blue, "viktor"),
        blue_glue => (Tone.Blue, "skye"),
        quick_fix => (Tone.Blue, "mortimer"),
        helpful_tokens => (Tone.Blue, "leo"),
        green_criminal => (Tone.Green, "amara"),
        mean_green => (Tone.Green, "mateo"),
        expansion_pack => (Tone.Green, "gus"),
        great_help => (Tone.Green, "earl"),
        production_tools => (Tone.Green, "agnes"),
        bookcase => (Tone.Violet, "percy"),
        random_read => (Tone.Violet, "theo"),
        crime_box => (Tone.Violet, "finn"),
        quick_journey => (Tone.Violet, "dash"),
        good_recruit => (Tone.Blue, "marina"),
        a_good_bet => (Tone.Blue, "lola"),
        _ => (Tone.Blue, "lou"),
    };
}
