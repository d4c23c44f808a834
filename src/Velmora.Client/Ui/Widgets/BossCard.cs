using Velmora.Art;

namespace Velmora.Ui;

/// <summary>
/// A boss, or anything else that one can have, with level and stars. Its width decides everything: small ones, in teams and
/// battles, show the head larger and no name.
/// </summary>
public sealed class BossCard : TweenButton
{
    private const double SMALL_WIDTH = 240;
    private const double PROPORTION = 4 / 3.0;

    private readonly bool isSmall;
    private readonly Label name, level, powerLabel, amountLabel;
    private readonly Node levelPlate, powerPlate, fallen;
    private readonly StarRow stars;

    private Skin.Card card = new Skin.BossCard(Catalogue.Bosses[0]);
    private CardLight? light;

    public BossCard(double p_width)
    {
        isSmall = p_width < SMALL_WIDTH;
        (Width, Height, animationTargetScale) = (p_width, p_width * PROPORTION, 0.95);
        var plate = p_width * (isSmall ? 0.29 : 0.22);
        Children =
        [
            name = new Label("", Letters.Name with { Size = p_width * 0.135 })
            {
                Bottom = p_width * 0.135,
                Width = p_width * 0.84,
                Shrinks = true,
                IsPlain = true,
                IsActive = !isSmall,
            },
            stars = new StarRow { Width = p_width * 0.62, Height = p_width * 0.13, Bottom = p_width * (isSmall ? 0.045 : 0.03) },
            amountLabel = new Label("", Letters.OnMap with { Size = p_width * 0.115 }) { Bottom = p_width * 0.015 },
            powerPlate = new Row
            {
                Top = p_width * 0.035,
                Right = p_width * 0.05,
                Height = p_width * 0.13,
                Gap = p_width * 0.02,
                IsActive = false,
                Children =
                [
                    new Image(Pictures.Icon("power")) { Height = p_width * 0.1 },
                    powerLabel = new Label("", Letters.OnMap with { Size = p_width * 0.1, Colour = Palette.PaleGold, EdgeWidth = 6 }),
                ],
            },
            levelPlate = new Node
            {
                Left = -6,
                Top = -6,
                Width = plate,
                Height = plate * 0.86,
                Children = [level = new Label("", Letters.Number with { Size = plate * 0.56 }) { Width = plate * 0.8, Shrinks = true }],
            },
            fallen = new Node
            {
                Width = p_width * 0.5,
                Height = p_width * 0.5,
                Look = new SkinLook(new Skin.Cross(Palette.Red, p_width * 0.07)),
                IsActive = false,
            },
        ];
    }

    /// <summary>The one of a group that is chosen or fights has a gold frame.</summary>
    public bool IsChosen
    {
        set => Show(card with { IsChosen = value });
    }

    /// <summary>Out of the fight.</summary>
    public bool IsFallen
    {
        set
        {
            Tint = value ? Tint.Colour(Palette.Violet) : null;
            fallen.IsActive = value;
        }
    }

    /// <summary>Something is new about it: now and then a light runs over it.</summary>
    public bool IsNew
    {
        set
        {
            if (value)
            {
                light ??= Add(new CardLight(GivenWidth!.Value, GivenHeight!.Value));
            }

            light?.IsActive = value;
        }
    }

    public long? Power
    {
        set
        {
            powerPlate.IsActive = value is not null;
            powerLabel.Text = value is { } power ? Notation.SpacedNumber(power) : "";
        }
    }

    /// <summary>How many there are, instead of stars.</summary>
    public int? Amount
    {
        set
        {
            amountLabel.Text = value is { } amount ? $"x{Notation.SpacedNumber(amount)}" : "";
            stars.IsActive = value is null;
        }
    }

    /// <param name="p_boss">Who it is.</param>
    /// <param name="p_colour">What the boss fights for.</param>
    /// <param name="p_level">How far the boss is trained.</param>
    /// <param name="p_stars">From 0 to 5.</param>
    public void Display(E_BossType p_boss, E_AttributeColor p_colour, int p_level, int p_stars) =>
        Display(CardFaces.Of(p_boss, p_colour), LocalizationManager.GetKeyValue($"{p_boss}"), p_level, p_stars);

    /// <summary>Something won: things show how many, bosses and weapons their stars.</summary>
    public void Display(SimpleItemData p_item)
    {
        Display(CardFaces.Of(p_item), p_item.itemName, p_level: 0, p_item.itemRarity);
        Amount = p_item is ItemOfType ? p_item.itemAmount : null;
    }

    /// <param name="p_face">Its picture and frame.</param>
    /// <param name="p_name">In the player's language.</param>
    /// <param name="p_level">0 shows none.</param>
    /// <param name="p_stars">From 0 to 5.</param>
    public void Display(Skin.Card p_face, string p_name, int p_level, int p_stars)
    {
        (name.Text, level.Text, stars.Earned) = (p_name, $"{p_level}", p_stars);
        levelPlate.Look = new SkinLook(new Skin.ColourTag(p_face.Frame));
        levelPlate.IsActive = p_level > 0;
        Show(p_face with { IsChosen = card.IsChosen });
    }

    private void Show(Skin.Card p_card)
    {
        card = p_card is Skin.BossCard boss ? boss with { IsSmall = isSmall } : p_card;
        Look = new SkinLook(card);
    }
}
