using System.Text.RegularExpressions;
using Utility.Localization;
using Velmora.Art;
using Velmora.Managers;

namespace Velmora.Tests;

public sealed partial class Wording : GameState
{
    [Fact]
    public void EveryKeyInTheSourceHasAText()
    {
        var keys = SourceCode.FilesOfClient()
            .SelectMany(file => (ShowsTexts().IsMatch(file) ? AnyKey() : LookedUpKey()).Matches(File.ReadAllText(file)))
            .Select(match => match.Groups[1].Value)
            .Distinct()
            .ToList();
        Assert.Contains("ok_button", keys);
        var pictures = Catalogue.Buildings.Concat(Catalogue.Places).Concat(Catalogue.Vehicles).Concat(Catalogue.Items);
        AssertTexts(keys.Except(pictures.Select(picture => picture.Name)));
    }

    [Fact]
    public void EverythingWithANameOnTheWireHasOneInWords()
    {
        string[] keys =
        [
            .. Members<E_ItemType>("{0}"),
            .. Members<E_BossType>("{0}"),
            .. Members<E_WeaponType>("{0}"),
            .. Members<E_RarityType>("{0}"),
            .. Members<E_BenefitType>("{0}"),
            .. Members<E_CurrencyType>("{0}"),
            .. Members<E_EmpireBuildingType>("{0}_building_name"),
            .. Members<E_EmpireBuildingType>("{0}_building_name_capital"),
            .. Members<E_LootDepotType>("{0}_building_name_capital"),
            .. Members<E_CrimeBuildingType>("{0}_building_name_capital").Where(key => !DepotPlace().IsMatch(key)),
            .. Members<E_BossTrainingType>("boss_training_type_{0}"),
            .. Members<E_ResearchType>("research_name_{0}"),
            .. Members<E_QuestKey>("quest_title_{0}"),
            .. Members<E_QuestKey>("quest_desc_{0}"),
            .. Members<E_LeagueType>("league_{0}"),
            .. Members<E_ClanRole>("clan_role_{0}"),
            .. LocalizationManager.languagesList.Select(language => $"language_{language.languageIsoCode}"),
        ];
        AssertTexts(keys);
    }

    [Fact]
    public void EveryDescriptionIsWholeAndFilled()
    {
        string[] texts =
        [
            .. Enum.GetValues<E_ItemType>().Select(item => LocalizationManager.GetItemDescription(item)),
            .. Enum.GetValues<E_ResearchType>().Select(LocalizationManager.GetResearchDescription),
            .. Enum.GetValues<E_EmpireBuildingType>().Select(LocalizationManager.GetBuildingResearchDescription),
            .. Enum.GetNames<E_QuestKey>().SelectMany(QuestTexts),
        ];
        Assert.DoesNotContain(texts, text => text.Contains('{'));
    }

    [Theory]
    [InlineData("collect_cash_5", "Payday", "Collect <color=#90E0F9>5 000</color> cash from your buildings.")]
    [InlineData("casino", "Place your bets", "Build a casino.")]
    [InlineData("casino_3", "Raise the stakes", "Upgrade your casino to level <color=#90E0F9>3</color>.")]
    [InlineData("car_dealer_level_4", "Test drive", "Reach crime level <color=#90E0F9>40</color> at the car dealer.")]
    [InlineData("las_vegas_3", "Viva", "Take area <color=#90E0F9>3</color> of Neonada.")]
    [InlineData("las_vegas_10", "Viva", "Take all of Neonada.")]
    [InlineData("no_such_quest_2", "A favour", "Do somebody a favour.")]
    public void QuestsSayWhichStepTheyAre(string quest, string title, string description)
    {
        var texts = LocalizationManager.GetQuestTitleAndDesc(quest, p_progress: 1_200, p_target: 5_000);
        Assert.Equal((title, description), (texts.Title, texts.Desc));
    }

    [Theory]
    [InlineData("en", "car|Éclair|elk|Zoo bus|zoom")]
    [InlineData("fr", "côté|coter|Éclair|elk|zoo")]
    [InlineData("pl", "lata|lód|łata|Żaba|Żuk")]
    [InlineData("ro", "azi|ăla|âla|brad|sat|șa|ta")]
    public void NamesStandAsReadersExpect(string language, string names)
    {
        LocalizationManager.SetPlayerLanguageByISOCode(language);
        var sorted = names.Split('|').Reverse().OrderBy(LocalizationManager.SortingKey, StringComparer.Ordinal);
        Assert.Equal(names, string.Join('|', sorted));
    }

    [Fact]
    public void DescriptionsKnowResearchAndStandOutWhenAsked()
    {
        Assert.Equal(
            "Restores <color=#90E0F9>10 000</color> defence to your bosses in hospital.",
            LocalizationManager.GetItemDescription(E_ItemType.item_hospital_pack_l, p_highlightMainValue: true));
        Assert.Equal(
            "A third builder for 2 days.",
            LocalizationManager.GetItemDescription(E_ItemType.item_builder_contract_2d, E_DescriptionType.variantOne));
        Assert.Contains("<color", LocalizationManager.GetItemDescription(E_ItemType.item_cash));
    }

    [Fact]
    public void MissingTextsShowTheirKeysAndLabelsFollowTheLanguage()
    {
        var label = new LocalizeString("a", Ui.Letters.Name);
        Managers.GameManager.Instance.Add(label);
        Assert.Equal("{a}", label.Text);
        foreach (var text in (string[])["eins", "un"])
        {
            LocalizationManager.CurrentLanguageData = new Dictionary<string, string>
            {
                ["a"] = text,
                ["b"] = "False ",
                ["c"] = "true",
                ["d"] = "{x}{y}{z}",
            };
            Assert.Equal(text, label.Text);
        }

        Assert.Equal("{b} true", $"{LocalizationManager.GetKeyValue("b")} {LocalizationManager.GetKeyValue("c")}");
        Assert.Equal("{y}2{z}", LocalizationManager.GetKeyValue("d", ("{x}", "{y}"), ("{y}", 2)));
        LocalizationManager.CurrentLanguageData = null;
        Assert.Equal("{c}", LocalizationManager.GetKeyValue("c"));
    }

    [Theory]
    [InlineData("de", "", "en")]
    [InlineData("nl", "", "nl")]
    [InlineData("nl", "de", "de")]
    [InlineData("nl", "xx", "nl")]
    public void LanguageIsThePlayersElseTheDevices(string device, string player, string expected)
    {
        Game.OpenCity(new TestDevice { Language = device }, p_scale: 0.25).Close();
        LocalizationManager.SetPlayerLanguageByISOCode(player);
        Assert.Equal(expected, LocalizationManager.LanguageToLoad);
    }

    private static IEnumerable<string> Members<T>(string pattern)
        where T : struct, Enum => Enum.GetNames<T>()
            .Where(name => name is not "none" || typeof(T) == typeof(E_QuestKey))
            .Where(name => name is not "unknown" || typeof(T) == typeof(E_ResearchType))
            .Select(name => string.Format(pattern, name));

    private static string[] QuestTexts(string quest)
    {
        var texts = LocalizationManager.GetQuestTitleAndDesc(quest, 1, 2);
        return [texts.Title, texts.Desc];
    }

    private static void AssertTexts(IEnumerable<string> keys)
    {
        var missing = keys.Where(key => LocalizationManager.GetKeyValue(key) == $"{{{key}}}");
        Assert.Equal("", string.Join(Environment.NewLine, missing));
    }

    /// <summary>In these files every word with an underscore is a key or a picture.</summary>
    [GeneratedRegex("Layout|Kinds")]
    private static partial Regex ShowsTexts();

    [GeneratedRegex(@"(?<![=$\[\w])""([a-z0-9]+(?:_[a-z0-9]+)+)""")]
    private static partial Regex AnyKey();

    [GeneratedRegex(@"(?:GetKeyValue|LocalizeString|TitleRibbon|ValueRow)\(\s*""([a-z0-9_]+)""")]
    private static partial Regex LookedUpKey();

    /// <summary>The nineteen places of depots are never named: their kinds are.</summary>
    [GeneratedRegex(@"^depot_\d")]
    private static partial Regex DepotPlace();
}
