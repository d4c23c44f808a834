namespace Velmora.Managers;

/// <summary>Closes in on whom the tank is about to shoot.</summary>
public sealed class BattleCrossHair : Node
{
    private readonly Image outer = Part("outer"), inner = Part("inner"), centre = Part("centre");

    private Node? target;

    public BattleCrossHair() => (Width, Height, Opacity, IsTouchable, Children) = (0, 0, 0, false, [outer, inner, centre]);

    public void AimAndAnimate(Node p_target)
    {
        target = p_target;
        Follow();
        Together(
            FadeTo(1, 0.3), outer.ScaleFrom(3, 0.45), inner.ScaleFrom(2.5, 0.3), outer.TurnTo(outer.Turn + 90, 1),
            Animate(0, 1, 0.1, Flash).BackAndForth(times: 6).Delayed(0.45), InOrder(Rest(1.05), FadeTo(0, 0.3)));
    }

    protected override void OnCreated() => WhileAlive(Stage.MarginChanged, Follow);

    private void Flash(double p_share) => outer.Tint = inner.Tint = centre.Tint = Tint.Towards(Palette.White, p_share);

    private void Follow() => ScreenPosition = target?.ScreenPosition ?? ScreenPosition;

    private static Image Part(string p_name) => new(Pictures.Part($"crosshair_{p_name}")) { Width = 230 };
}
