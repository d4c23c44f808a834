namespace Velmora.Engine;

/// <summary>A shape that can be touched. Its places count from the middle of the node: x to the right, y upwards.</summary>
public abstract record TouchArea
{
    public static TouchArea Circle(double radius, Point middle = default) => new Round(radius, middle);

    public static TouchArea Polygon(params Point[] corners) => new Cornered(corners);

    internal abstract bool Has(Point place);

    private sealed record Round(double Radius, Point Middle) : TouchArea
    {
        internal override bool Has(Point place) => (place - Middle).Length <= Radius;
    }

    private sealed record Cornered(Point[] Corners) : TouchArea
    {
        /// <summary>Inside, a line to the right crosses an odd number of edges.</summary>
        internal override bool Has(Point place)
        {
            var isInside = false;
            var start = Corners[^1];
            foreach (var end in Corners)
            {
                if (start.Y > place.Y != end.Y > place.Y
                    && place.X < start.X + (end.X - start.X) * (place.Y - start.Y) / (end.Y - start.Y))
                {
                    isInside = !isInside;
                }

                start = end;
            }

            return isInside;
        }
    }
}
