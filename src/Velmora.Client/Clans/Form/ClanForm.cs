namespace Velmora.Managers;

/// <summary>Everything that a clan says of itself: its founder fills it in, and its leaders change it.</summary>
public sealed class ClanForm : Column
{
    private readonly ClanTextInput nameInput, descriptionInput, featuredMessageInput;
    private readonly ClanEmblem emblem;
    private readonly ClanChooser pattern, symbol, clanType, requiredTrophies, language;

    private int currentPatternIndex, currentSymbolIndex, currentRequiredTrophiesIndex, currentLanguageIndex;
    private E_ClanType clanTypeSelected;

    public ClanForm()
    {
        (Left, Right, Top, Gap, Padding) = (0, 0, 0, 16, (10, 16));
        Children =
        [
            nameInput = new("clan_form_name", ClanRules.MOST_CHARACTERS_OF_NAME, p_hasLines: false),
            descriptionInput = new("clan_form_description", ClanRules.MOST_CHARACTERS_OF_TEXT, p_hasLines: true),
            featuredMessageInput = new(
                "clan_form_featured", ClanRules.MOST_CHARACTERS_OF_TEXT, p_hasLines: true, "featured_message_tooltip"),
            new Row
            {
                Left = 0,
                Right = 0,
                Gap = 24,
                Children =
                [
                    emblem = new ClanEmblem(p_width: 220),
                    new Column
                    {
                        Grow = 1,
                        Gap = 12,
                        Children =
                        [
                            pattern = new("clan_form_pattern", ChangePatternButton),
                            symbol = new("clan_form_symbol", ChangeSymbolButton),
                        ],
                    },
                ],
            },
            clanType = new("clan_form_type", _ => ChangeClanTypeButton()),
            requiredTrophies = new("clan_form_trophies", ChangeRequiredTrophiesButton),
            language = new("clan_form_language", ChangeLanguageButton),
        ];
    }

    /// <summary>Only members have something to read there.</summary>
    public bool HasFeaturedMessage
    {
        init => featuredMessageInput.IsActive = value;
    }

    /// <summary>What the form says now. Null, and a word about it, if a name or a description is missing.</summary>
    public ClanSettingsData? Read()
    {
        if (Math.Min(nameInput.Text.Length, descriptionInput.Text.Length) < ClanRules.LEAST_CHARACTERS)
        {
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue("clan_create_input_validation", ("{minimum_chars}", ClanRules.LEAST_CHARACTERS)));
            return null;
        }

        return new ClanSettingsData
        {
            name = nameInput.Text,
            description = descriptionInput.Text,
            featuredMessage = featuredMessageInput.Text,
            pattern = currentPatternIndex,
            symbol = currentSymbolIndex,
            clanType = clanTypeSelected,
            requiredTrophies = ClanRules.RequiredTrophies[currentRequiredTrophiesIndex],
            languageISOCode = ClanRules.Languages[currentLanguageIndex],
        };
    }

    /// <summary>What it doesn't offer shows as the nearest thing that it does.</summary>
    public void Show(ClanSettingsData p_clan)
    {
        (nameInput.Text, descriptionInput.Text, featuredMessageInput.Text) = (p_clan.name, p_clan.description, p_clan.featuredMessage);
        (currentPatternIndex, currentSymbolIndex) = (p_clan.pattern, p_clan.symbol);
        clanTypeSelected = p_clan.clanType;
        currentRequiredTrophiesIndex = Math.Max(0, Array.FindLastIndex(ClanRules.RequiredTrophies, one => one <= p_clan.requiredTrophies));
        currentLanguageIndex = Math.Max(0, Array.IndexOf(ClanRules.Languages, p_clan.languageISOCode));
        ShowChoices();
    }

    /// <summary>Patterns go round from 1 on: each shield has one.</summary>
    private void ChangePatternButton(bool p_forward)
    {
        currentPatternIndex = Step(currentPatternIndex - 1, ClanRules.PATTERNS, p_forward) + 1;
        ShowChoices();
    }

    /// <summary>0 is no symbol.</summary>
    private void ChangeSymbolButton(bool p_forward)
    {
        currentSymbolIndex = Step(currentSymbolIndex, ClanRules.SYMBOLS + 1, p_forward);
        ShowChoices();
    }

    private void ChangeClanTypeButton()
    {
        clanTypeSelected = clanTypeSelected is E_ClanType.open ? E_ClanType.invite : E_ClanType.open;
        ShowChoices();
    }

    private void ChangeRequiredTrophiesButton(bool p_forward)
    {
        currentRequiredTrophiesIndex = Step(currentRequiredTrophiesIndex, ClanRules.RequiredTrophies.Length, p_forward);
        ShowChoices();
    }

    private void ChangeLanguageButton(bool p_forward)
    {
        currentLanguageIndex = Step(currentLanguageIndex, ClanRules.Languages.Length, p_forward);
        ShowChoices();
    }

    private static int Step(int p_index, int p_count, bool p_forward) => (p_index + (p_forward ? 1 : -1) + p_count) % p_count;

    private void ShowChoices()
    {
        emblem.Show(currentPatternIndex, currentSymbolIndex);
        pattern.Text = $"{currentPatternIndex}";
        symbol.Text = currentSymbolIndex == 0 ? LocalizationManager.GetKeyValue("clan_form_no_symbol") : $"{currentSymbolIndex}";
        (clanType.Text, clanType.Colour) = ClanFacts.Describe(clanTypeSelected);
        requiredTrophies.Text = Notation.SpacedNumber(ClanRules.RequiredTrophies[currentRequiredTrophiesIndex]);
        language.Text = LocalizationManager.GetKeyValue($"language_{ClanRules.Languages[currentLanguageIndex]}");
    }
}
