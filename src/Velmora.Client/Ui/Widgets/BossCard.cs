using Velmora.Art;

namespace Velmora.Ui;

/// <summary>
/// A boss, or anything else that one can have, with level and stars. Its width decides everything: small ones, in teams and
/// battles, show the head larger and no name.
/// </summary>
public sealed class BossCard : TweenButton
{
    private const double SmallWidth = 240;
    private const double Proportion = 4 / 3.0;

    private readonly bool _isSmall;
    private readonly Label _name, _level, _power, _amount;
    private readonly Node _levelPlate, _powerPlate, _fallen;
    private readonly StarRow _stars;

    private Skin.Card _card = new Skin.BossCard(Catalogue.Bosses[0]);

    public BossCard(double width)
    {
        _isSmall = width < SmallWidth;
        (Width, Height, animationTargetScale) = (width, width * Proportion, 0.95);
        var plate = width * (_isSmall ? 0.29 : 0.22);
        Children =
        [
            _name = new Label("", Letters.Name with { Size = width * 0.135 })
            {
                Bottom = width * 0.135,
                Width = width * 0.84,
                Shrinks = true,
                IsPlain = true,
                IsActive = !_isSmall,
            },
            _stars = new StarRow { Width = width * 0.62, Height = width * 0.13, Bottom = width * (_isSmall ? 0.045 : 0.03) },
            _amount = new Label("", Letters.OnMap with { Size = width * 0.115 }) { Bottom = width * 0.015 },
            _powerPlate = new Row
            {
                Top = width * 0.035,
                Right = width * 0.05,
                Height = width * 0.13,
                Gap = width * 0.02,
                IsActive = false,
                Children =
                [
                    new Image(Pictures.Icon("power")) { Height = width * 0.1 },
                    _power = new Label("", Letters.OnMap with { Size = width * 0.1, Colour = Palette.PaleGold, EdgeWidth = 6 }),
                ],
            },
            _levelPlate = new Node
            {
                Left = -6,
                Top = -6,
                Width = plate,
                Height = plate * 0.86,
                Children = [_level = new Label("", Letters.Number with { Size = plate * 0.56 }) { Width = plate * 0.8, Shrinks = true }],
            },
            _fallen = new Node
            {
                Width = width * 0.5,
                Height = width * 0.5,
                Look = new SkinLook(new Skin.Cross(Palette.Red, width * 0.07)),
                IsActive = false,
            },
        ];
    }

    /// <summary>The one of a group that is chosen or fights has a gold frame.</summary>
    public bool IsChosen
    {
        set => Show(_card with { IsChosen = value });
    }

    /// <summary>Out of the fight.</summary>
    public bool IsFallen
    {
        set
        {
            Tint = value ? Tint.Colour(Palette.Violet) : null;
            _fallen.IsActive = value;
        }
    }

    public long? Power
    {
        set
        {
            _powerPlate.IsActive = value is not null;
            _power.Text = value is { } power ? Notation.SpacedNumber(power) : "";
        }
    }

    /// <summary>How many there are, instead of stars.</summary>
    public int? Amount
    {
        set
        {
            _amount.Text = value is { } amount ? $"x{Notation.SpacedNumber(amount)}" : "";
            _stars.IsActive = value is null;
        }
    }

    /// <param name="boss">Who it is.</param>
    /// <param name="colour">What the boss fights for.</param>
    /// <param name="level">How far the boss is trained.</param>
    /// <param name="stars">From 0 to 5.</param>
    public void Display(E_BossType boss, E_AttributeColor colour, int level, int stars) =>
        Display(CardFaces.Of(boss, colour), LocalizationManager.GetKeyValue($"{boss}"), level, stars);

    /// <summary>Something won: things show how many, bosses and weapons their stars.</summary>
    public void Display(SimpleItemData item)
    {
        Display(CardFaces.Of(item), item.itemName, level: 0, item.itemRarity);
        Amount = item is ItemOfType ? item.itemAmount : null;
    }

    /// <param name="face">Its picture and frame.</param>
    /// <param name="name">In the player's language.</param>
    /// <param name="level">0 shows none.</param>
    /// <param name="stars">From 0 to 5.</param>
    public void Display(Skin.Card face, string name, int level, int stars)
    {
        (_name.Text, _level.Text, _stars.Earned) = (name, $"{level}", stars);
        _levelPlate.Look = new SkinLook(new Skin.ColourTag(face.Frame));
        _levelPlate.IsActive = level > 0;
        Show(face with { IsChosen = _card.IsChosen });
    }

    private void Show(Skin.Card card)
    {
        _card = card is Skin.BossCard boss ? boss with { IsSmall = _isSmall } : card;
        Look = new SkinLook(_card);
    }
}
