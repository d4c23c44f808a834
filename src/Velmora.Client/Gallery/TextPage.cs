namespace Velmora.Gallery;

internal sealed class TextPage() : Page(
    "Text",
    Section(
        "Styles",
        "Letters has them all. A screen never makes its own.",
        Shared(
            Styles(
                Style("Title", Letters.Title), Style("Heading", Letters.Heading), Style("Name", Letters.Name),
                Style("SmallName", Letters.SmallName), Style("OnMap, on anything", Letters.OnMap)),
            Styles(
                Style("Message: the one thing", Letters.Message), Style("Sentence: what explains it", Letters.Sentence),
                Style("Hint: what one may skip", Letters.Hint), Style("Number 48 250 310", Letters.Number),
                Style("SmallNumber 02:14:09", Letters.SmallNumber)))),
    Section(
        "Tags",
        "b, i, s, color, size, font, br and sprite. What players wrote is shown with IsPlain.",
        Line("A <b>bold</b> plan, an <i>elegant</i> exit, <s>2 000</s> <color=#90E0F9>5 000</color> in cash and a <size=140%>big</size> smile"),
        Line("Bring <sprite=key> to the vault and leave with <sprite=gold>"),
        new Label("IsPlain: <b>not bold</b>", Letters.Sentence) { Left = 0, IsPlain = true }),
    Section(
        "Scripts",
        "Every letter comes from the first font that has it.",
        Line("Pchnąć w tę łódź jeża lub ośm skrzyń fig"), Line("我们在午夜碰头，别忘了带钥匙。"),
        Line("Ce soir, à l'hôtel. Où ça? Chez Brândușa."), Line("👩‍🚀 🏴‍☠️ 🕶️ 💰 👍🏽 🇵🇱")),
    Section(
        "Room",
        "Text wraps in the width that it is given, shrinks with Shrinks, or ends with dots after MaxLines.",
        Shared(
            Boxed(230, new Label(TALE, Letters.Hint)), Boxed(230, new Label(TALE, Letters.Hint) { MaxLines = 2 }),
            Boxed(230, new Label("This one shrinks until it fits", Letters.Hint) { Shrinks = true })),
        Shared(
            Boxed(90, new Label("Left", Letters.Hint) { Align = Align.Left }), Boxed(90, new Label("Centre", Letters.Hint)),
            Boxed(90, new Label("Right", Letters.Hint) { Align = Align.Right }))),
    Section("Typing", "VisibleLetters lets a text write itself.", new TypedText(TALE)))
{
    private const string TALE = "They said the vault couldn't be opened. They had never met Rosa and her hairpin.";

    private static Column Styles(params Label[] p_labels) => new() { Gap = 14, Children = p_labels };

    private static Label Style(string p_text, TextStyle p_style) => new(p_text, p_style) { Left = 0 };

    private static Label Line(string p_text) => new(p_text, Letters.Sentence) { Left = 0, Right = 0, Align = Align.Left };

    private static Well Boxed(double p_height, Label p_label)
    {
        (p_label.Left, p_label.Right) = (20, 20);
        return new Well { Height = p_height, Children = [p_label] };
    }

    private sealed class TypedText : Node
    {
        private readonly Label label;

        public TypedText(string p_text)
        {
            (Left, Right, Height) = (0, 0, 100);
            Children = [label = new Label(p_text, Letters.Sentence) { Left = 0, Right = 0, Align = Align.Left }];
        }

        protected override void OnStarted() => Animate(
            0, label.Text.Length, seconds: 3, letters => label.VisibleLetters = (int)letters, Ease.Linear).BackAndForth();
    }
}
