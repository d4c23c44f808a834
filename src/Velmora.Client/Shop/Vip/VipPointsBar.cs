namespace Velmora.Managers;

/// <summary>The VIP points on their way to the next level. It grows to what the player has.</summary>
public sealed class VipPointsBar() : ProgressBar(Palette.Purple, p_letters: 40)
{
    private const double GROW_BAR_DURATION = 1.5;

    private Motion? growing;
    private double animatedPointsValue;
    private (int Points, int Target) goal;

    private static VipInfoSO Vip => SharedData.vipInfo;

    /// <summary>With a level to celebrate that was reached elsewhere, the old one's end isn't known any more.</summary>
    public void Empty()
    {
        growing?.Stop();
        (goal, animatedPointsValue) = ((0, Vip.LeveledUP ? 0 : Vip.TargetPoints), 0);
        ShowPoints();
    }

    /// <summary>If there is a new level to celebrate, it ends at the end of the old one.</summary>
    /// <param name="p_filled">Told then.</param>
    public void FollowPoints(Action p_filled)
    {
        var next = Vip.LeveledUP && goal.Target > 0 ? (goal.Target, goal.Target) : (Vip.Points, Vip.TargetPoints);
        if (next == goal && growing?.IsPlaying == true)
        {
            return;
        }

        goal = next;
        growing?.Stop();
        growing = Animate(animatedPointsValue, goal.Points, GROW_BAR_DURATION, ShowPoints, Ease.OutCubic);
        if (Vip.LeveledUP)
        {
            growing.Then(p_filled);
        }
    }

    private void ShowPoints(double p_points)
    {
        animatedPointsValue = p_points;
        ShowPoints();
    }

    private void ShowPoints()
    {
        var points = Notation.SpacedNumber((int)animatedPointsValue);
        Share = goal.Target == 0 ? 1 : animatedPointsValue / goal.Target;
        Text = goal.Target == 0 ? points : $"{points} / {Notation.SpacedNumber(goal.Target)}";
    }
}
