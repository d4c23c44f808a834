using SkiaSharp;

namespace Velmora.Tests;

/// <summary>A player writes in a text field.</summary>
public sealed class WritingInFields
{
    private static readonly TextStyle Style = new(new Font("Roboto Condensed"), 20, SKColors.White);

    private readonly Stage _stage = new(new TestDevice(), width: 1000, height: 1000);

    /// <summary>In the steps, "^" stands for Command, "+" for Shift, and what is no key is typed.</summary>
    [Theory]
    [InlineData("", "Zażółć Left Left X", "ZażóXłć")]
    [InlineData("a👨‍👩‍👧‍👦b", "End Left Backspace", "ab")]
    [InlineData("a👍🏽b", "Home Right Delete", "ab")]
    [InlineData("one two three", "End ^Left ^Backspace", "one three")]
    [InlineData("one two", "End +^Left X", "one X")]
    [InlineData("one two", "^A ^C End ^V", "one twoone two")]
    [InlineData("one two", "Home +^Right ^X End ^V", " twoone")]
    [InlineData("abc", "^A Left X", "Xabc")]
    [InlineData("abc", "End +Left +Left Right X", "abcX")]
    [InlineData("12345678901", "End 🇵🇱", "12345678901")]
    [InlineData("12345678", "^A ab Up c Down d", "cabd")]
    [InlineData("", "o n e ^Z", "")]
    [InlineData("one two", "^A X ^Z ^Left Y", "one Ytwo")]
    [InlineData("one two", "End ^Backspace ^Backspace ^Z ^Z ^Z ^Y", "one ")]
    [InlineData("one", "End X ^Z +^Z Y ^Y", "oneXY")]
    public void EditsOneLine(string text, string steps, string expected)
    {
        var field = Show(new TextField(Style, Style) { Width = 300, Height = 40, MaxLength = 14 });
        field.Text = text;
        Do(steps);
        Assert.Equal(expected, field.Text);
    }

    [Theory]
    [InlineData("one\ntwo", "^Home Down X", "one\nXtwo")]
    [InlineData("one\ntwo", "^Home Right Right Down X", "one\ntwXo")]
    [InlineData("one\ntwo", "^End Up End Enter X", "one\nX\ntwo")]
    [InlineData("one\ntwo", "^End Home +Up Delete", "two")]
    public void EditsSeveralLines(string text, string steps, string expected)
    {
        var field = Show(new TextField(Style, Style) { Width = 300, Height = 200, HasLines = true });
        field.Text = text;
        Do(steps);
        Assert.Equal(expected, field.Text);
    }

    [Fact]
    public void HandlerTakesLettersAwayAndTheCaretStays()
    {
        var field = Show(new TextField(Style, Style) { Width = 300, Height = 40 });
        field.Text = "abcd";
        field.Changed = text => field.Text = text.Replace("🎉", "");
        Do("Home Right Right 🎉x🎉 y");
        Assert.Equal("abxycd", field.Text);
    }

    [Fact]
    public void PointerSelects()
    {
        var field = Show(new TextField(Style, Style) { Width = 300, Height = 40 });
        field.Text = "first second third";
        _stage.Step(1);
        var inSecond = new Point(field.ScreenPosition.X - 60, field.ScreenPosition.Y);
        _stage.Pointer.Tap(inSecond);
        _stage.Pointer.Tap(inSecond);
        _stage.Keyboard.Type("X");
        Assert.Equal("first X third", field.Text);

        _stage.Step(1);
        _stage.Pointer.Down(inSecond - (80, 0));
        _stage.Pointer.Move(inSecond + (300, 0));
        _stage.Pointer.Up();
        _stage.Keyboard.Type("all");
        Assert.Equal("all", field.Text);
    }

    [Fact]
    public void CaretStaysInSightAndUnfinishedTextIsNoText()
    {
        var field = Show(new TextField(Style, Style) { Width = 200, Height = 40 });
        _stage.Keyboard.Type(new string('m', 100));
        _stage.Step(1);
        var right = field.ScreenPosition.X + 100;
        Assert.InRange(_stage.Keyboard.Caret.X, right - 40, right);
        Assert.InRange(_stage.Keyboard.Caret.Y, field.ScreenPosition.Y - 20, field.ScreenPosition.Y - 8);
        _stage.Keyboard.Press(Key.Home);
        _stage.Keyboard.Compose("ni");
        _stage.Step(1);
        Assert.InRange(_stage.Keyboard.Caret.X, right - 180, right - 140);
        Assert.Equal(100, field.Text.Length);
        _stage.Keyboard.Type("你");
        Assert.StartsWith("你m", field.Text);
    }

    /// <summary>Some input methods also confirm what they are made to forget, and only after the next tap.</summary>
    [Fact]
    public void UnfinishedTextCountsOnceWhenThePlayerTapsElsewhere()
    {
        var field = Show(new TextField(Style, Style) { Width = 200, Height = 40 });
        var (sent, interruptions) = ("", 0);
        _stage.Keyboard.Interrupt = () => interruptions++;
        _stage.Keyboard.Type("한");
        _stage.Keyboard.Compose("글");
        field.Changed = text => sent = text;
        _stage.Pointer.Tap((1, 1));
        Assert.Equal(("한글", 1), (sent, interruptions));

        field.Text = "";
        _stage.Keyboard.GoTo(field);
        _stage.Keyboard.Compose("");
        _stage.Keyboard.Type("글");
        Assert.Equal("", field.Text);

        _stage.Keyboard.Compose("글");
        _stage.Keyboard.Type("글");
        Assert.Equal("글", field.Text);
    }

    /// <summary>Whatever players paste, halves of emoji included.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NothingTypedBreaksIt(bool hasLines)
    {
        string[] pieces =
        [
            "a", "żó", "  ", "\n", "你好", "，", "🎉", "👨‍👩‍👧‍👦", "🇵🇱", "\ud83d", "\udc00", "e\u0301", "\u200d", "\t", "\r\n",
            "-", "<b>", "\ufe0f", "\u200b",
        ];
        var field = Show(new TextField(Style, Style) { Width = 90, Height = 80, HasLines = hasLines, MaxLength = 60 });
        var chance = new Random(7);
        for (var i = 0; i < 3000; i++)
        {
            var piece = pieces[chance.Next(pieces.Length)];
            Action step = chance.Next(6) switch
            {
                0 or 1 => () => _stage.Keyboard.Type(piece),
                2 => () => _stage.Keyboard.Compose(piece),
                3 => () => _stage.Pointer.Tap(field.ScreenPosition + (chance.Next(-40, 40), chance.Next(-40, 40))),
                4 => () => _stage.Step(0.1),
                _ => () => _stage.Keyboard.Press((Key)chance.Next((int)Key.Z + 1), (Modifiers)chance.Next(4)),
            };
            step();
            Assert.InRange(field.Text.Length, 0, 60);
            Assert.Equal(hasLines && field.Text.Contains('\n'), field.Text.Any(char.IsControl));
        }
    }

    private TextField Show(TextField field)
    {
        _stage.Scenes.Add(new EmptyScene { Children = [field] });
        _stage.Step(1);
        _stage.Pointer.Tap(field.ScreenPosition);
        _stage.Step(1);
        return field;
    }

    private void Do(string steps)
    {
        foreach (var step in steps.Split(' '))
        {
            var modifiers = (step.Contains('^') ? Modifiers.Command : 0) | (step.Contains('+') ? Modifiers.Shift : 0);
            if (Enum.TryParse<Key>(step.TrimStart('^', '+'), out var key) && (step.Length > 1 || modifiers != 0))
            {
                _stage.Keyboard.Press(key, modifiers);
            }
            else
            {
                _stage.Keyboard.Type(step);
            }
        }
    }
}
