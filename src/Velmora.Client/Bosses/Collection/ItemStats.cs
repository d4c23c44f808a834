namespace Velmora.Managers;

/// <summary>
/// How strong a boss or a weapon is, and what merging brings. The numbers count from what shows to what is new, and the bar fills once
/// for each level.
/// </summary>
public sealed class ItemStats : Column
{
    private readonly Label levelText, newLevelText, requiredText;
    private readonly ProgressBar experienceBar;
    private readonly (Label Value, Label Gain)[] strengths = [.. Enumerable.Range(0, 3).Select(_ => (Number(Palette.White), Number(Palette.Green)))];

    private double[] shown = new double[4];
    private Motion? counting;

    public ItemStats()
    {
        Gap = 14;
        Children =
        [
            new Row
            {
                Left = 0,
                Gap = 16,
                Children = [levelText = new Label("", Letters.Name with { Size = 58, Colour = Palette.PaleGold }), newLevelText = Number(Palette.Green)],
            },
            experienceBar = new ProgressBar(Palette.Gold) { Left = 0, Right = 0, Height = 48 },
            requiredText = new Label("", Letters.Hint with { Size = 32 }) { Left = 0, Right = 0, Align = Align.Left, Shrinks = true },
            Line("power", "corvane_power", strengths[0]), Line("duel", "boss_attack", strengths[1]), Line("shield", "boss_defence", strengths[2]),
        ];
    }

    /// <param name="p_before">What the gains are compared with.</param>
    /// <param name="p_now">What shows in the end.</param>
    /// <param name="p_seconds">Until then; with 0 it is there at once.</param>
    public void Display(ItemCollected p_before, ItemCollected p_now, double p_seconds)
    {
        requiredText.Text = p_now.IsAtLastLevel
            ? LocalizationManager.GetKeyValue("item_at_last_level", ("{name}", p_now.Title))
            : LocalizationManager.GetMarkedValue(
                "boss_stats_required_exp_new",
                ("{required_experience}", Notation.SpacedNumber(p_now.level_up_required)),
                ("{level}", p_now.level + 1));
        counting?.Stop();
        double[] start = shown, end = ValuesOf(p_now);
        if (p_seconds > 0)
        {
            counting = Animate(
                0, 1, p_seconds, share => Show([.. start.Zip(end, (from, to) => double.Lerp(from, to, share))], p_before, p_now), Ease.OutCirc);
        }
        else
        {
            Show(end, p_before, p_now);
        }
    }

    /// <summary>Level and experience are one number: at 3.5 half of the way to level 4 is done.</summary>
    private static double[] ValuesOf(ItemCollected p_item) =>
        [p_item.level + p_item.NormalizedExperienceProgress, p_item.Power, p_item.attack, p_item.defence];

    private static Label Number(SKColor p_colour) => new("", Letters.Number with { Size = 44, Colour = p_colour });

    private static Row Line(string p_icon, string p_key, (Label Value, Label Gain) p_labels) => new()
    {
        Left = 0,
        Right = 0,
        Height = 68,
        Gap = 16,
        Children =
        [
            new Image(Pictures.Icon(p_icon)) { Width = 56 },
            new LocalizeString(p_key, Letters.Sentence) { Grow = 1, Align = Align.Left, Shrinks = true }, p_labels.Value, p_labels.Gain,
        ],
    };

    private static string Gained(int p_points) => p_points > 0 ? $"+{Notation.SpacedNumber(p_points)}" : "";

    private void Show(double[] p_values, ItemCollected p_before, ItemCollected p_now)
    {
        shown = p_values;

        // A full bar belongs to the last level, not to one that there isn't.
        var level = Math.Min((int)p_values[0], Math.Max(p_before.level, p_now.level));
        levelText.Text = LocalizationManager.GetKeyValue("level_value_new", ("{level_value}", level));
        newLevelText.Text = Gained(level - p_before.level);
        experienceBar.Share = p_values[0] - level;
        foreach (var (i, before) in ((int[])[p_before.Power, p_before.attack, p_before.defence]).Index())
        {
            var value = (int)Math.Round(p_values[i + 1]);
            strengths[i].Value.Text = Notation.SpacedNumber(value);
            strengths[i].Gain.Text = Gained(value - before);
        }
    }
}
