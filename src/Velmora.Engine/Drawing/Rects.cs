using System.Numerics;

namespace Velmora.Engine;

/// <summary>What drawing does with rectangles for every node, without a call into the graphics library.</summary>
internal static class Rects
{
    public static bool IsUpright(this in Matrix matrix) => matrix is { M12: 0, M21: 0, M11: > 0, M22: > 0 };

    /// <summary>The upright rectangle round what the matrix makes of this one.</summary>
    public static SKRect Map(this in Matrix matrix, SKRect rect)
    {
        if (rect.IsEmpty)
        {
            return SKRect.Empty;
        }

        if (matrix.IsUpright())
        {
            return new SKRect(
                rect.Left * matrix.M11 + matrix.M31,
                rect.Top * matrix.M22 + matrix.M32,
                rect.Right * matrix.M11 + matrix.M31,
                rect.Bottom * matrix.M22 + matrix.M32);
        }

        var corner = Vector2.Transform(new Vector2(rect.Left, rect.Top), matrix);
        var right = new Vector2(matrix.M11, matrix.M12) * rect.Width;
        var down = new Vector2(matrix.M21, matrix.M22) * rect.Height;
        var least = corner + Vector2.Min(right, Vector2.Zero) + Vector2.Min(down, Vector2.Zero);
        var most = corner + Vector2.Max(right, Vector2.Zero) + Vector2.Max(down, Vector2.Zero);
        return new SKRect(least.X, least.Y, most.X, most.Y);
    }

    /// <summary>The rectangle round both; an empty one doesn't count.</summary>
    public static SKRect With(this SKRect rect, SKRect other) =>
        rect.IsEmpty ? other : other.IsEmpty ? rect : SKRect.Union(rect, other);

    public static SKMatrix ToSkia(this in Matrix matrix) => new(
        matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);
}
