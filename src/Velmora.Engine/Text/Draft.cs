using System.Globalization;

namespace Velmora.Engine;

/// <summary>
/// A text that somebody writes, with a caret and a selection. Both stand between letters as one sees them, never within
/// an emoji.
/// </summary>
internal sealed class Draft
{
    private readonly Stack<(string Text, int Caret)> _past = [];
    private readonly Stack<(string Text, int Caret)> _undone = [];
    private int? _typedTo;

    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>The other end of the selection; at the caret if nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int SelectionStart => Math.Min(Caret, Anchor);

    public int SelectionEnd => Math.Max(Caret, Anchor);

    public string Selection => Text[SelectionStart..SelectionEnd];

    public void MoveTo(int place, bool selects)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        Anchor = selects ? Anchor : Caret;
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    public void SelectWordAt(int place)
    {
        var end = place;
        while (end < Text.Length && IsInWord(Text[end]))
        {
            end++;
        }

        var start = place;
        while (start > 0 && IsInWord(Text[start - 1]))
        {
            start--;
        }

        (Anchor, Caret) = start < end ? (start, end) : (place, Next(place));
    }

    /// <summary>Writes in place of the selection.</summary>
    public void Write(string text)
    {
        // What is typed in one go is taken back word by word.
        if (_typedTo != Caret || Anchor != Caret || text is "" or " ")
        {
            _past.Push((Text, Caret));
        }

        _undone.Clear();
        var start = SelectionStart;
        Text = Text.Remove(start, SelectionEnd - start).Insert(start, text);
        MoveTo(start + text.Length, selects: false);
        _typedTo = text == "" ? null : Caret;
    }

    public void Undo() => GoBack(_past, _undone);

    public void Redo() => GoBack(_undone, _past);

    /// <summary>From now on there is nothing to undo.</summary>
    public void ForgetPast()
    {
        _past.Clear();
        _undone.Clear();
    }

    /// <summary>Takes away the selection or, without one, all up to a place.</summary>
    public void EraseTo(int place)
    {
        if (Anchor == Caret)
        {
            MoveTo(place, selects: true);
        }

        Write("");
    }

    /// <summary>Puts another text in, such as this one without some of its letters: the caret stays where it was.</summary>
    public void Replace(string text)
    {
        var (before, after) = (Text[..Caret], Text[Caret..]);
        Text = text;
        var caret = text.StartsWith(before, StringComparison.Ordinal) ? before.Length
            : text.EndsWith(after, StringComparison.Ordinal) ? text.Length - after.Length
            : Math.Min(before.Length, text.Length);
        MoveTo(Places().First(place => place >= caret), selects: false);
    }

    public int Next(int place) => Places().FirstOrDefault(next => next > place, Text.Length);

    public int Previous(int place) => Places().LastOrDefault(previous => previous < place);

    public int NextWord(int place)
    {
        while (place < Text.Length && !IsInWord(Text[place]))
        {
            place = Next(place);
        }

        while (place < Text.Length && IsInWord(Text[place]))
        {
            place++;
        }

        return place;
    }

    public int PreviousWord(int place)
    {
        while (place > 0 && !IsInWord(Text[place - 1]))
        {
            place = Previous(place);
        }

        while (place > 0 && IsInWord(Text[place - 1]))
        {
            place--;
        }

        return place;
    }

    private void GoBack(Stack<(string Text, int Caret)> from, Stack<(string Text, int Caret)> to)
    {
        if (from.TryPop(out var before))
        {
            to.Push((Text, Caret));
            Text = before.Text;
            MoveTo(before.Caret, selects: false);
            _typedTo = null;
        }
    }

    private static bool IsInWord(char letter) =>
        char.IsLetterOrDigit(letter) || CharUnicodeInfo.GetUnicodeCategory(letter) == UnicodeCategory.NonSpacingMark;

    private IEnumerable<int> Places() => StringInfo.ParseCombiningCharacters(Text).Append(Text.Length);
}
