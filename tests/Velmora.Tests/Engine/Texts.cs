using SkiaSharp;

namespace Velmora.Tests;

/// <summary>What a text shows, and where its lines end.</summary>
public sealed class Texts
{
    private static readonly TextStyle Style = new(new Font("Roboto Condensed"), 20, SKColors.White);

    [Theory]
    [InlineData("a <b>bold</b> word", "a |bold:b| word")]
    [InlineData("<b>one<i>both</b>two</i>three", "one:b|both:bi|two:i|three")]
    [InlineData("<color=#90E0F9>sky</color> <color=green>leaf", "sky:90e0f9| |leaf:008000")]
    [InlineData("<size=160%>large<size=50%>half</size></size>", "large:32|half:16")]
    [InlineData("one<br>two", "one|\n|two")]
    [InlineData("<s>20</s> 24", "20:s| 24")]
    [InlineData("cost <sprite=3>", "cost |picture 3")]
    [InlineData("<font=\"Black\">x</font>", "x:b")]
    [InlineData("1 < 2 > <what> <color=nix>x</color> </b><size=-5>", "1 < 2 > <what> <color=nix>x</color> </b><size=-5>")]
    public void Tags(string text, string expected)
    {
        Label.FindPicture = name => new Named(name);
        Label.FindFont = name => name == "Black" ? Style.Font with { IsBold = true } : null;
        Assert.Equal(expected, string.Join('|', RichText.Read(text, Style).Select(Describe)));
    }

    /// <summary>The width of the longest line expected is all the room that the text gets.</summary>
    [Theory]
    [InlineData("the quick brown fox", "the quick |brown fox")]
    [InlineData("one\n\ntwo", "one||two")]
    [InlineData("unpronounceable", "unprono|unceable")]
    [InlineData("a well-known 3-5", "a well-|known |3-5")]
    [InlineData("by e-mail", "by |e-mail")]
    [InlineData("you get 2 500 cash", "you get |2 500 |cash")]
    [InlineData("市政厅已升级，好", "市政厅已升|级，好")]
    [InlineData("市政厅，好", "市政|厅，好")]
    [InlineData("👨‍👩‍👧‍👦👍🏽🇵🇱❤️", "👨‍👩‍👧‍👦👍🏽|🇵🇱❤️")]
    public void Wraps(string text, string expected)
    {
        var lines = expected.Split('|');
        var block = Read(text);
        block.Set(lines.Max(line => Read(line.TrimEnd()).NaturalSize.Width));
        Assert.Equal(lines, block.Lines.Select(line => Shown(block, line)));
        Assert.Equal(block.Size, Read(text).Measure(block.Size.Width, int.MaxValue));
    }

    [Fact]
    public void NoWordIsLeftAlone()
    {
        var block = Read("Harvest it and let your city block sell it");
        var room = block.NaturalSize.Width - 1;
        block.Set(room);
        Assert.Equal("it", Shown(block, block.Lines[1]));
        block.Set(block.Balance(room, leastEnd: 1));
        Assert.Equal(["Harvest it and let ", "your city block sell it"], block.Lines.Select(line => Shown(block, line)));
    }

    [Fact]
    public void CutTextsFitWithTheirDots()
    {
        var block = Read("The boss of the north harbour wants to see you at once");
        block.Set(width: 150, maxLines: 2);
        Assert.Equal(2, block.Lines.Count);
        Assert.True(block.Lines[1].IsCut);
        Assert.InRange(block.Size.Width, 135, 150);
        block.Set(width: 1000, maxLines: 2);
        Assert.False(block.Lines[^1].IsCut);
    }

    [Theory]
    [InlineData("👨‍👩‍👧‍👦", 1)]
    [InlineData("🇵🇱", 1)]
    [InlineData("👍🏽", 1)]
    [InlineData("Żółć", 4)]
    [InlineData("e\u0301", 1)]
    public void LettersStayWhole(string text, int letters)
    {
        var block = Read(text);
        Assert.Equal(letters, block.Letters.Length);
        Assert.Equal(letters, block.Letters.ToArray().Count(letter => letter.Width > 0));
    }

    /// <summary>A face takes a megabyte.</summary>
    [Theory]
    [InlineData("市政厅已升级，好")]
    [InlineData("👍🎉🏆⭐")]
    public void LettersShareOneFace(string text)
    {
        var block = Read(text);
        Assert.Single(block.Letters.ToArray().Select(letter => block.RunOf(letter).Face).Distinct());
    }

    [Fact]
    public void FontBesideTheProgramIsFoundByItsFile()
    {
        var folder = Path.Combine(AppContext.BaseDirectory, "fonts");
        File.Copy(Path.Combine(folder, "BebasNeue-Bold.otf"), Path.Combine(folder, "OfTheHouse-Bold.otf"), overwrite: true);
        var widths = new[] { "Of The House", "Bebas Neue", "Roboto Condensed" }
            .Select(family => new Label("Text", Style with { Font = new Font(family, IsBold: true) }).TextWidth).ToArray();
        Assert.Equal(widths[1], widths[0]);
        Assert.NotEqual(widths[2], widths[0]);
    }

    [Fact]
    public void MissingFontIsNamedOnce()
    {
        var lines = new List<string>();
        void Keep(LogLevel level, string line) => lines.Add(line);
        Log.Written += Keep;
        var style = Style with { Font = new Font("Nobody's Hand") };
        var widths = new[] { new Label("Text", style).TextWidth, new Label("Text", style).TextWidth };
        Log.Written -= Keep;
        Assert.All(widths, width => Assert.True(width > 10));
        Assert.Single(lines, line => line.Contains("Nobody's Hand"));
    }

    [Fact]
    public void LabelMeasuresBeforeItShows()
    {
        var label = new Label("A chat message that needs more than a single line", Style) { Width = 120 };
        Assert.True(label.TextHeight > 3 * Style.Size);
        Assert.InRange(label.TextWidth, 60, 120);
        label.Shrinks = true;
        Assert.True(label.TextHeight < Style.Size);
        Assert.InRange(label.TextWidth, 100, 120);
        label.Text = "A chat message";
        Assert.InRange(label.TextWidth, 60, 120);
    }

    [Theory]
    [InlineData("<s>. .</s>", true)]
    [InlineData(". .", false)]
    public void LineRunsThroughStruckText(string text, bool isStruck)
    {
        var block = new TextBlock();
        block.Read(RichText.Read(text, Style), Style);
        block.Set(width: 100);
        using var picture = new SKBitmap(100, 40);
        using var canvas = new SKCanvas(picture);
        new TextLook(block, block.Version, Align: 0, int.MaxValue, Scale: 1).Paint(canvas, SKRect.Create(0, 0, 100, block.Size.Height));
        var middle = (int)(block.Lines[0].Baseline - 0.35 * Style.Size);
        Assert.Equal(isStruck, picture.GetPixel((int)block.Size.Width / 2, middle).Alpha > 0);
        Assert.Equal(0, picture.GetPixel((int)block.Size.Width + 2, middle).Alpha);
    }

    private static TextBlock Read(string text)
    {
        var block = new TextBlock();
        block.Read(text, Style);
        return block;
    }

    private static string Shown(TextBlock block, Line line) =>
        string.Concat(block.Letters[line.First..line.End].ToArray().Select(letter => block.Text[letter.Start..letter.End]));

    private static string Describe(Span span)
    {
        var style = span.Style;
        var marks = (style.Font.IsBold ? "b" : "") + (style.Font.IsItalic ? "i" : "") + (style.IsStruck ? "s" : "")
            + (style.Size == Style.Size ? "" : style.Size)
            + (style.Colour == Style.Colour ? "" : style.Colour.ToString()[3..]);
        return span.Picture is Named picture ? $"picture {picture.Name}" : marks == "" ? span.Text : $"{span.Text}:{marks}";
    }

    private sealed record Named(string Name) : Look
    {
        public override void Paint(SKCanvas canvas, SKRect area) { }
    }
}
