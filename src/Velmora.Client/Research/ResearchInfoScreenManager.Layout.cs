using static Velmora.E_ItemType;

namespace Velmora.Managers;

public sealed partial class ResearchInfoScreenManager
{
    public ResearchInfoScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        E_ItemType[] kinds = [item_book_common, item_book_uncommon, item_book_rare, item_book_epic, item_book_legendary];
        books = kinds.ToDictionary(book => book, book => Explained("books_tooltip", WireWords.NameOf(book)));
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
                    Gap = 28,
                    Children =
                    [
                        researchIcon = new Showcase(p_height: 340),
                        researchDescriptionLabel = new Label("", Letters.Sentence with { Size = 40 }) { Width = 900 },
                        researchCompletedGroup = new Row
                        {
                            Gap = 18,
                            Children =
                            [
                                new Image(Pictures.Icon("check")) { Height = 70 },
                                new LocalizeString("research_completed", Letters.Heading),
                            ],
                        },
                        researchInfoGroup = new Column
                        {
                            Left = 0,
                            Right = 0,
                            Gap = 28,
                            Children =
                            [
                                requirementsGroup = new Column
                                {
                                    Left = 0,
                                    Right = 0,
                                    Gap = 12,
                                    Children =
                                    [
                                        new LocalizeString("requirements", Letters.Heading),
                                        laboratoryRequired = new RequirementRow(),
                                        researchesRequired = new RequirementRow(),
                                        respectRequired = new RequirementRow { Tapped = ExplainRespect },
                                    ],
                                },
                                new Row
                                {
                                    Left = 0,
                                    Right = 0,
                                    Height = 92,
                                    Gap = 16,
                                    Children =
                                    [
                                        researchPoints = Explained("research_points_tooltip", "research_points"),
                                        cash = new PriceTag("cash"),
                                    ],
                                },
                                booksGroup = new Row { Left = 0, Right = 0, Height = 92, Gap = 16, Children = [.. books.Values] },
                                researchNowButton = new Button("research_now") { Width = 560, Tapped = ResearchNowButton },
                            ],
                        },
                    ],
                },
                researchTitleLabel = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }

    private void ExplainRespect() => TooltipManager.Instance.Explain("respect_points_tooltip", respectRequired);

    private static PriceTag Explained(string p_key, string p_icon)
    {
        var tag = new PriceTag(p_icon);
        tag.Tapped = () => TooltipManager.Instance.Explain(p_key, tag);
        return tag;
    }
}
