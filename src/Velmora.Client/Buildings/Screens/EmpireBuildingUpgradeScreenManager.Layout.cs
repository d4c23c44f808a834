namespace Velmora.Managers;

public sealed partial class EmpireBuildingUpgradeScreenManager
{
    public EmpireBuildingUpgradeScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        requirements = [.. Enumerable.Range(0, BaseBuilding.MOST_REQUIREMENTS).Select(_ => new RequirementRow())];
        screenRectangle = new FittedPanel
        {
            Width = 1080,
            Children =
            [
                new Column
                {
                    Left = 0,
                    Right = 0,
                    Padding = new Sides(56, 110, 56, 60),
                    Gap = 26,
                    Children =
                    [
                        showcase = new BuildingShowcase(),
                        infoRows = new ObjectInfoList(),
                        requirementsBox = new Column
                        {
                            Left = 0,
                            Right = 0,
                            Gap = 12,
                            Children = [new LocalizeString("requirements", Letters.Heading), .. requirements],
                        },
                        new Row
                        {
                            Left = 0,
                            Right = 0,
                            Height = 92,
                            Gap = 16,
                            Children =
                            [
                                time = new PriceTag("clock") { Grow = 1.6 },
                                cash = new PriceTag("cash"),
                                steel = new PriceTag("steel"),
                                concrete = new PriceTag("concrete"),
                            ],
                        },
                        new Row
                        {
                            Gap = 30,
                            Children =
                            [
                                upgradeInstantButton = new Button("finish_now", Tone.Gold)
                                {
                                    Width = 470, Tapped = FinishInstantButtonBehavior,
                                },
                                upgradeButton = new Button("upgrade") { Width = 470, Tapped = UpgradeButtonBehaviour },
                            ],
                        },
                    ],
                },
                title = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }
}

/// <summary>Something that must be reached first, ticked off once it is.</summary>
internal sealed class RequirementRow : Row
{
    private readonly Node tick;
    private readonly Label message;

    public RequirementRow()
    {
        Gap = 18;
        Children =
        [
            tick = new Node { Width = 44, Height = 44 },
            message = new Label("", Letters.Sentence) { Align = Align.Left, Shrinks = true },
        ];
    }

    public void Show(UpgradeRequirement p_requirement)
    {
        tick.Look = new SkinLook(new Skin.CheckBox(p_requirement.IsMet));
        message.Text = p_requirement.Message;
        message.Style = Letters.Sentence with { Colour = p_requirement.IsMet ? Palette.Green : Palette.Red };
    }
}

/// <summary>A cost: red if the player can't pay it, gone if there is none.</summary>
internal sealed class PriceTag : Node
{
    private readonly Label amount;

    public PriceTag(string p_icon)
    {
        (Grow, Look) = (1, new SkinLook(new Skin.Well()));
        Children =
        [
            new Row
            {
                Gap = 12,
                Children =
                [
                    new Image(Pictures.Icon(p_icon)) { Height = 60 },
                    amount = new Label("", Letters.Number) { Shrinks = true },
                ],
            },
        ];
    }

    public void Show(string p_text) => amount.Text = p_text;

    public void Show(int p_required, int p_owned)
    {
        IsActive = p_required > 0;
        amount.Text = Notation.SpacedNumber(p_required);
        amount.Style = Letters.Number with { Colour = p_owned < p_required ? Palette.Red : Palette.White };
    }
}
