namespace Velmora.Managers;

/// <summary>The arms over a fight that is decided. They fly in part by part, and leave.</summary>
public sealed class BattleResultBanner : Node
{
    private readonly bool isWon;
    private readonly Node darkBackground, wreath, shield, leftShield, rightShield;
    private readonly VerdictRibbon ribbon;
    private readonly Image guns, stars;

    public BattleResultBanner(E_BattleResult p_result)
    {
        isWon = p_result is E_BattleResult.win;
        var arms = isWon ? "battle_won" : "battle_lost";
        (StopsTouches, FillsWindow) = (true, true);
        Children =
        [
            darkBackground = new Node { Look = new Fill(Palette.Ink), Opacity = 0.65 },
            wreath = Part($"{arms}_wreath"),
            guns = Part("battle_won_guns"),
            leftShield = Part($"{arms}_left_shield"),
            rightShield = Part($"{arms}_right_shield"),
            shield = Part($"{arms}_shield"),
            stars = Part("battle_won_stars"),
            ribbon = new VerdictRibbon { Y = -300, Scale = 1.1 },
        ];
        guns.IsActive = stars.IsActive = isWon;
        ribbon.Show(isWon);
    }

    protected override void OnStarted()
    {
        AudioManager.PlaySound(isWon ? "PvpWon" : "PvpLost");
        darkBackground.FadeFrom(0, 0.3);
        if (isWon)
        {
            Together(
                wreath.FadeFrom(0, 0.3), shield.MoveYFrom(shield.Y - 1000, 0.3, Ease.OutBack),
                leftShield.MoveXFrom(-900, 0.3).Delayed(0.1), rightShield.MoveXFrom(900, 0.3).Delayed(0.1),
                ribbon.FadeFrom(0, 0.2).Delayed(0.3), ribbon.ScaleFrom(4, 0.3).Delayed(0.3),
                guns.FadeFrom(0, 0.1).Delayed(0.4), guns.MoveYFrom(guns.Y + 500, 0.5, Ease.OutBounce).Delayed(0.4),
                stars.FadeFrom(0, 0.2).Delayed(0.5), stars.ScaleFrom(3, 0.3).Delayed(0.5));
        }
        else
        {
            Together(
                wreath.FadeFrom(0, 0.5), shield.FadeFrom(0, 0.5), shield.ScaleFrom(1.2, 0.5),
                leftShield.FadeFrom(0, 0.3).Delayed(0.4), rightShield.FadeFrom(0, 0.3).Delayed(0.4),
                ribbon.FadeFrom(0, 0.3).Delayed(0.7), ribbon.ScaleFrom(1.5, 0.3).Delayed(0.7));
        }
    }

    private static Image Part(string p_name) => new(Pictures.Part(p_name)) { Width = 1.3 * CentredLook.BREADTH, Y = 90 };
}
