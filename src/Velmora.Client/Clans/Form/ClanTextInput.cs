using System.Text.RegularExpressions;

namespace Velmora.Ui;

/// <summary>What a clan says of itself, with the number of letters that are left. Emoji go as soon as they are typed.</summary>
public sealed partial class ClanTextInput : Column
{
    private readonly InputField _input;
    private readonly Label _charactersLeft;

    /// <param name="key">Of its heading.</param>
    /// <param name="mostCharacters">More can't be written.</param>
    /// <param name="hasLines">Whether there is room for more than a line.</param>
    /// <param name="infoKey">Of an explanation, if it needs one.</param>
    public ClanTextInput(string key, int mostCharacters, bool hasLines, string? infoKey = null)
    {
        (Left, Right, Gap, Name) = (0, 0, 6, key);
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
                            new LocalizeString(key, Letters.Heading),
                            new InfoButton(infoKey ?? "") { Width = 42, Height = 42, IsActive = infoKey is not null },
                        ],
                    },
                    _charactersLeft = new Label("", Letters.Hint with { Size = 28 }) { Right = 10 },
                ],
            },
            _input = new InputField
            {
                Name = $"{key}_input",
                Left = 0,
                Right = 0,
                Height = hasLines ? 160 : 100,
                HasLines = hasLines,
                MaxLength = mostCharacters,
                Changed = OnValueChanged,
            },
        ];
    }

    /// <summary>Without blanks that nobody sees.</summary>
    public string Text
    {
        get => Blanks().Replace(_input.Text, " ").Trim();
        set
        {
            _input.Text = value;
            OnValueChanged(value);
        }
    }

    private void OnValueChanged(string text)
    {
        _input.Text = Emoji().Replace(text, "");
        _charactersLeft.Text = LocalizationManager.GetKeyValue("characters_left", ("{value}", _input.MaxLength - _input.Text.Length));
    }

    [GeneratedRegex(RegexPatterns.EMOJI_REGEX_PATTERN)]
    private static partial Regex Emoji();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks();
}
