namespace Velmora.Gallery;

internal sealed class ButtonsPage() : Page(
    "Buttons",
    Section(
        "Keys",
        "new Button(\"claim_button\", Tone.Gold). One green key a screen is the next step; gold costs something or matters most; "
            + "red stops; blue is neutral.",
        Shared(
            new Button { Text = "Collect" }, new Button(p_colour: Tone.Red) { Text = "Attack" },
            new Button(p_colour: Tone.Gold) { Text = "Upgrade" }, new Button(p_colour: Tone.Blue) { Text = "Details" }),
        Shared(
            new Button { Text = "Gift", Icon = "gift" }, new Button(p_colour: Tone.Gold) { Text = "Finish", Price = 25 },
            new Button(p_colour: Tone.Gold) { Price = 1_250 }),
        Shared(
            Sized(76, Tone.Green), Sized(92, Tone.Blue), Sized(112, Tone.Violet),
            new Button { Text = "Resting", IsInteractable = false }),
        Side(
            new Button(p_colour: Tone.Gold) { Text = "Long texts shrink until they fit", Price = 999_999, Width = 560 },
            new Button { Text = "Asks", Width = 300, IsWaiting = true })),
    Section(
        "Shortcuts",
        "RoundButton with Badge, Timer, IsGold and IsDim; SignButton; BubbleButton over things on the map.",
        Side(
            new RoundButton("list") { Badge = "3" }, new RoundButton("gift") { Badge = "!", Timer = "04:21" },
            new RoundButton("copter") { Badge = "12", Timer = "2d 6h", IsGold = true }, new RoundButton("gear") { IsDim = true },
            new SignButton("plus"), new SignButton("arrow", Tone.Blue),
            new BubbleButton { Icon = Pictures.Icon("weed"), Frame = Palette.Green },
            new BubbleButton { Icon = Pictures.Icon("cash") })),
    Section(
        "Choices",
        "Switch, CheckBox and Slider tell with Changed what the player did.",
        Side(
            new Switch { IsOn = true }, new Switch(), new CheckBox(Say("Remember me")) { Width = 330, IsOn = true },
            new CheckBox(Say("No")) { Width = 200 }),
        new Slider { Left = 0, Right = 0, Value = 0.35 }),
    Section(
        "Writing",
        "InputField: a caret, selection, the clipboard, several scripts.",
        new InputField { Left = 0, Right = 0, Placeholder = "What do they call you?" },
        new InputField { Left = 0, Right = 0, Text = "Zażółć gęślą jaźń, 你好 🙂" }))
{
    private static Button Sized(double p_height, Tone p_tone) => new(p_colour: p_tone) { Text = $"{p_height} high", Height = p_height };
}
