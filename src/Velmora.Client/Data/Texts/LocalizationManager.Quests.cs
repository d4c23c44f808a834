namespace Utility.Localization;

/// <summary>What a quest says, what it asks for and which step of it.</summary>
public readonly record struct QuestTitleDesc(string Title, string Desc, E_QuestKey Key, int Sufix);

public static partial class LocalizationManager
{
    private const int LAST_LAS_VEGAS_AREA = 10;

    /// <summary>
    /// The words of a quest such as "collect_cash_5". Where its first step, or the last area, would read oddly with a
    /// number, the texts have one under the same key with "_main".
    /// </summary>
    public static QuestTitleDesc GetQuestTitleAndDesc(string p_quest, int p_progress, int p_target)
    {
        var end = p_quest.LastIndexOf('_');
        var hasStep = int.TryParse(p_quest[(end + 1)..], out var step) && step > 0;
        var key = WireWords.Read<E_QuestKey>(hasStep && end > 0 ? p_quest[..end] : p_quest);
        var isSpecial = key == E_QuestKey.las_vegas ? step == LAST_LAS_VEGAS_AREA : step < 2;
        return new QuestTitleDesc(Text("quest_title"), Text("quest_desc"), key, step);

        string Text(string p_family)
        {
            var special = $"{p_family}_{key}_main";
            return GetKeyValue(
                isSpecial && CurrentLanguageData?.ContainsKey(special) == true ? special : $"{p_family}_{key}",
                ("{current_amount}", Notation.SpacedNumber(p_progress)),
                ("{target_amount}", Notation.SpacedNumber(p_target)),
                ("{level}", key is E_QuestKey.car_dealer_level or E_QuestKey.electronic_shop_level
                    or E_QuestKey.jewelry_level or E_QuestKey.liquor_shop_level or E_QuestKey.pawn_shop_level
                    ? step * 10
                    : step),
                ("{area}", step));
        }
    }
}
