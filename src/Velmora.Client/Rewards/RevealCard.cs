namespace Velmora.Managers;

/// <summary>
/// A card that comes face down. Its stars light up one by one, in the same beat for everybody: only when it should be turned and
/// isn't, one knows that there are more to come.
/// </summary>
public sealed class RevealCard : Node
{
    private const double SECONDS_TO_FLY = 0.5;
    private const double SECONDS_TO_TURN = 0.4;
    private const double STAR_WIDTH = 92;

    /// <summary>When each star lights up.</summary>
    private static readonly double[] starTimes = [0.8, 1.15, 1.5, 3, 4.9];

    private static readonly SkinLook back = new(new Skin.CardBack());

    private readonly StarRow stars;

    private SkinLook face = back;
    private int rarity, starsLit;
    private Motion? twinkle;

    public RevealCard(double p_width)
    {
        (Width, Height) = (p_width, p_width * 4 / 3);
        Children = [stars = new StarRow { Width = 5 * STAR_WIDTH, Height = STAR_WIDTH, Bottom = 22 }];
    }

    /// <param name="p_item">What it turns out to be.</param>
    public void SetData(SimpleItemData p_item)
    {
        face = new SkinLook(CardFaces.Of(p_item) with { IsChosen = p_item.itemRarity == 5 });
        rarity = p_item.itemRarity;
        stars.IsVisible = p_item is not ItemOfType;
    }

    /// <param name="p_seconds">Until it is turned.</param>
    public Motion Come(double p_seconds)
    {
        (Look, Turn, Scale, starsLit, stars.Earned) = (back, 0, 1, 0, 0);
        var isRare = p_seconds > starTimes[3];
        return Together(
            MoveYFrom(Y - 1600, SECONDS_TO_FLY, Ease.OutCubic),
            Animate(0, p_seconds, p_seconds, LightStars),
            isRare ? ShakeTurn(degrees: 2.5, seconds: 1.2, swings: 14).Delayed(p_seconds - 1.2) : Rest(0),
            Animate(-1, 1, SECONDS_TO_TURN, TurnOver, Ease.InOutSine).Delayed(p_seconds));
    }

    /// <summary>It rises a little from the stage meanwhile.</summary>
    /// <param name="p_side">From -1, all of its back, to 1, all of its face.</param>
    private void TurnOver(double p_side)
    {
        ScaleY = 1 + 0.15 * (1 - Math.Abs(p_side));
        ScaleX = Math.Abs(p_side) * ScaleY;
        Look = p_side < 0 ? back : face;
    }

    private void LightStars(double p_time)
    {
        var lit = Math.Min(rarity, starTimes.Count(time => time <= p_time));
        if (lit == starsLit + 1 && stars.IsVisible)
        {
            AudioManager.PlaySound("GoldMachineTick");
            twinkle?.Stop();
            stars.Scale = 1;
            twinkle = stars.Punch(0.12, 0.25, swings: 1);
        }

        (starsLit, stars.Earned) = (lit, lit);
    }
}
