namespace Velmora.Managers;

/// <summary>A drum seen from the front, with things all round it. They come down when it turns.</summary>
public class Drum : Spinner
{
    private readonly double radius;

    /// <param name="p_radius">Half its height.</param>
    /// <param name="p_things">The first is in front at 0 degrees, the next one comes after it.</param>
    public Drum(double p_radius, IEnumerable<Node> p_things)
    {
        (radius, Mask) = (p_radius, Mask.Box);
        Children = [.. p_things];
    }

    protected override void OnCreated() => ShowAngle();

    protected override void ShowAngle()
    {
        for (var i = 0; i < Children.Count; i++)
        {
            var (sine, cosine) = Math.SinCos((Angle - i * 360.0 / Children.Count) * Math.PI / 180);
            var thing = Children[i];
            thing.IsVisible = cosine > 0.1;
            (thing.Y, thing.ScaleY) = (-radius * sine, cosine);
        }
    }
}
