using System.Text.RegularExpressions;

namespace Velmora.Ui;

/// <summary>What a clan says of itself, with the number of letters that are left. Emoji go as soon as they are typed.</summary>
public sealed partial class ClanTextInput : Column
{
    private readonly InputField input;
    private readonly Label charactersLeft;

    /// <param name="p_key">Of its heading.</param>
    /// <param name="p_mostCharacters">More can't be written.</param>
    /// <param name="p_hasLines">Whether there is room for more than a line.</param>
    /// <param name="p_infoKey">Of an explanation, if it needs one.</param>
    public ClanTextInput(string p_key, int p_mostCharacters, bool p_hasLines, string? p_infoKey = null)
    {
        (Left, Right, Gap, Name) = (0, 0, 6, p_key);
        Children =
        [
            new Node
            {
                Left = 0,
                Right = 0,
                Height = 44,
                Children =
                [
                    new Row
                    {
                        Left = 10,
                        Gap = 16,
                        Children =
                        [
                            new LocalizeString(p_key, Letters.Heading),
                            new InfoButton(p_infoKey ?? "") { Width = 42, Height = 42, IsActive = p_infoKey is not null },
                        ],
                    },
                    charactersLeft = new Label("", Letters.Hint with { Size = 28 }) { Right = 10 },
                ],
            },
            input = new InputField
            {
                Name = $"{p_key}_input",
                Left = 0,
                Right = 0,
                Height = p_hasLines ? 160 : 100,
                HasLines = p_hasLines,
                MaxLength = p_mostCharacters,
                Changed = OnValueChanged,
            },
        ];
    }

    /// <summary>Without blanks that nobody sees.</summary>
    public string Text
    {
        get => Blanks().Replace(input.Text, " ").Trim();
        set
        {
            input.Text = value;
            OnValueChanged(value);
        }
    }

    private void OnValueChanged(string p_text)
    {
        input.Text = Emoji().Replace(p_text, "");
        charactersLeft.Text = LocalizationManager.GetKeyValue("characters_left", ("{value}", input.MaxLength - input.Text.Length));
    }

    [GeneratedRegex(RegexPatterns.EMOJI_REGEX_PATTERN)]
    private static partial Regex Emoji();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks();
}
