namespace Velmora.Gallery;

internal sealed class PanelsPage() : Page(
    "Panels",
    Section(
        "Glass",
        "Panel for screens and dialogs, InnerPanel for what belongs together, Well for what lies in it.",
        new Node { Left = 0, Right = 0, Height = 450, Children = [Screen()] }),
    Section(
        "Lists",
        "TabBar, ListRow, ValueRow, EmptyListHint. Long lists derive from CellList and use their rows again.",
        Tabs(),
        Entry("weed", "Greenhouse", "240 an hour, store 70% full", 0.7, p_isChosen: true),
        Entry("steel", "Steel mill", "180 an hour, store 45% full", 0.45),
        Entry("casino_chips", "The house always wins, and its name never fits", "60 chips an hour", 0.9),
        Value("Weapons", "24 300"),
        new EmptyListHint(Say("Nobody here yet. Suspicious."), "crimes")),
    Section(
        "Gauges",
        "ProgressBar, FillBar (it counts), Counter, StarRow, Badge, TimePlate, Tag, Loader, Divider. RequestLoader asks again if nothing comes.",
        Shared(
            new ProgressBar(Palette.Green) { Share = 0.62, Text = "620 / 1 000" },
            new ProgressBar(Palette.Red) { Share = 0.3, Text = "30%" }, new CountingBar()),
        Shared(
            new Counter("cash") { Text = "48 250 310", PlusTapped = () => { } },
            new Counter("steel") { Text = "12 480", StoreShare = 0.7 }, new Counter("gold") { Text = "999 999 999 999 999" }),
        Side(
            new StarRow { Earned = 3 }, new Badge { Text = "7" }, new Badge { Text = "128", Colour = Palette.Green },
            new TimePlate { Text = "02:14:09" }, new Tag("Rare"), new Tag("Epic", Tone.Violet), new Tag("Legendary", Tone.Gold),
            new Loader { Width = 90, Height = 90 }),
        new Divider { Left = 100, Right = 100 },
        new LostRequest()),
    Section(
        "Speech",
        "SpeechBubble is as high as its text.",
        Side(
            new SpeechBubble { Heading = "Steel mill", Text = "Makes 180 steel an hour.<br>Next level: <b>210</b>" },
            new SpeechBubble
            {
                Point = (0.15, 1),
                Text = "Psst. The guards change at midnight. Bring the van, and for once bring the right keys.",
            })))
{
    private static Panel Screen() => new()
    {
        Left = 10,
        Right = 10,
        Top = 50,
        Bottom = 10,
        Children =
        [
            new TitleRibbon(Say("A screen")),
            new CloseButton { Tapped = null },
            new InnerPanel
            {
                Left = 40,
                Right = 40,
                Top = 130,
                Bottom = 40,
                Children =
                [
                    new Row { Gap = 20, Children = [Bowl("gold"), Bowl("cash"), Bowl("weed"), Bowl("concrete"), Bowl("steel")] },
                ],
            },
        ],
    };

    private static Well Bowl(string p_icon) => new()
    {
        Width = 150,
        Height = 150,
        Children = [new Image(Pictures.Icon(p_icon)) { Width = 110 }],
    };

    private static TabBar Tabs()
    {
        var tabs = new TabBar(Say("All"), Say("Ready"), Say("Missing")) { Left = 0, Right = 0 };
        tabs.ShowBadge(1, "3");
        return tabs;
    }

    private static Node Value(string p_name, string p_value) => new ValueRow(Say(p_name)) { Left = 0, Right = 0, Text = p_value };

    private static Node Entry(string p_icon, string p_name, string p_text, double p_share, bool p_isChosen = false) => new()
    {
        Left = 0,
        Right = 0,
        Height = 130,
        Children =
        [
            new ListRow { IsChosen = p_isChosen },
            new Row
            {
                Left = 28,
                Right = 28,
                Gap = 26,
                Children =
                [
                    new Well { Width = 98, Height = 98, Children = [new Image(Pictures.Icon(p_icon)) { Width = 80 }] },
                    new Column
                    {
                        Grow = 1,
                        Children =
                        [
                            new Label(p_name, Letters.Name) { Left = 0, Right = 0, Align = Align.Left, Shrinks = true },
                            new Label(p_text, Letters.Hint with { Size = 30 }) { Left = 0, Right = 0, Align = Align.Left, Shrinks = true },
                        ],
                    },
                    new ProgressBar(p_isChosen ? Palette.Green : Palette.Blue)
                    {
                        Width = 230, Share = p_share, Text = $"{p_share * 100:0}%",
                    },
                    new Button(p_colour: p_isChosen ? Tone.Green : Tone.Gold) { Text = p_isChosen ? "Collect" : "Upgrade", Height = 84 },
                ],
            },
        ],
    };

    /// <summary>Nobody ever answers.</summary>
    private sealed class LostRequest : Node
    {
        private readonly RequestLoader loader;

        public LostRequest()
        {
            Height = 140;
            Children = [loader = new RequestLoader { Ask = Ask, IsKnown = () => false }];
        }

        protected override void OnStarted() => loader.Start();

        private WssRequest Ask()
        {
            var request = new WssRequest("nothing", p_responseSetter: null, p_message: "");
            After(2, request.Drop);
            return request;
        }
    }

    /// <summary>Fills again and again.</summary>
    private sealed class CountingBar : Node
    {
        private readonly FillBar bar;

        public CountingBar()
        {
            Height = 38;
            Children = [bar = new FillBar(Palette.Gold)];
        }

        protected override void OnStarted() => Run(C_Fill());

        private async Routine C_Fill()
        {
            while (true)
            {
                bar.SetBarState(0, 0, 100, p_asInt: true);
                bar.AnimateFillBar(1, 3, 100, 100, p_asInt: true);
                await Wait.Seconds(4);
            }
        }
    }
}
