using Velmora.Art;

namespace Velmora.Managers.Crimes;

/// <summary>The way that still lies ahead: dots from the target back to the helicopter.</summary>
public sealed class HelicopterPath : Node
{
    private const double DISTANCE = 70;

    private readonly List<Node> pathNodesList = [];

    public HelicopterPath() => (Width, Height, IsTouchable, Order) = (0, 0, false, HelicopterManager.ABOVE_BUILDINGS - 1);

    public void Lay(Point p_start, Point p_target)
    {
        Clear();
        var way = p_start - p_target;
        pathNodesList.Add(Sign("way_marker", p_target));
        for (var distance = DISTANCE; distance < way.Length; distance += DISTANCE)
        {
            pathNodesList.Add(Sign("way_dot", p_target + way * (distance / way.Length)));
        }
    }

    /// <summary>Takes away what lies behind.</summary>
    /// <param name="p_distance">How far it still is to the target, whose mark stays.</param>
    public void ShowRest(double p_distance)
    {
        while (pathNodesList.Count > 1 && (pathNodesList.Count - 1) * DISTANCE > p_distance)
        {
            pathNodesList[^1].Destroy();
            pathNodesList.RemoveAt(pathNodesList.Count - 1);
        }
    }

    public void Clear()
    {
        pathNodesList.ForEach(node => node.Destroy());
        pathNodesList.Clear();
    }

    private Node Sign(string p_picture, Point p_place) => Add(new Node
    {
        Width = 1, Height = 1, Position = p_place, Look = new PictureLook(Catalogue.Find(p_picture), BoxWidth: 1, BoxHeight: 1),
    });
}
