using Velmora.Engine;
using Velmora.Managers;
using Velmora.Ui;

namespace Velmora.Driving;

/// <summary>What a player would find on the screen.</summary>
public sealed class Screen(Stage stage)
{
    /// <summary>How much higher one thing may stand than another and still be read in the same line.</summary>
    private const double LineHeight = 24;

    /// <summary>How far texts may reach into each other: letters don't fill their lines.</summary>
    private const double Tolerance = 12;

    private IEnumerable<Node> InReadingOrder => stage.Shown
        .OrderByDescending(node => Math.Round(node.ScreenPosition.Y / LineHeight))
        .ThenBy(node => node.ScreenPosition.X);

    private IEnumerable<string> Texts =>
        InReadingOrder.Select(node => node.ReadableText ?? "").Where(text => text.Length > 0);

    public bool Shows(string text) => Texts.Any(shown => shown.Contains(text, StringComparison.OrdinalIgnoreCase));

    /// <summary>Whether anything there has exactly this name, be it a text or not.</summary>
    public bool HasNode(string name) => stage.Shown.Any(node => node.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// The first thing with this text or name, as one reads, that a touch can reach. "CLAIM#2" is the second one. What a
    /// tap does something to comes before what only tells, such as a title. Only if nothing is called exactly so, a part
    /// of a text or name is enough.
    /// </summary>
    public Node Find(string name)
    {
        var (wanted, number) = ReadNumber(name);
        var named = InReadingOrder.Where(node => NamesOf(node).Contains(wanted, StringComparer.OrdinalIgnoreCase)).ToList();
        var found = named.Count > 0
            ? named
            : InReadingOrder.Where(node => NamesOf(node).Any(own => Contains(own, wanted))).ToList();
        Check(found.Count > 0, $"'{wanted}' doesn't show");
        var reachable = found.Where(node => node.IsReachable).DistinctBy(TouchedAt).OrderByDescending(AnswersTaps).ToList();
        Check(reachable.Count > 0, $"{TouchedAt(found[0])} lies over '{wanted}', or it is scrolled out of its list");
        Check(reachable.Count >= number, $"'{wanted}' shows only {reachable.Count} times");
        return reachable[number - 1];
    }

    /// <summary>Whether <see cref="Find"/> finds something that takes taps by now.</summary>
    public bool CanTap(string name)
    {
        try
        {
            return AnswersTaps(Find(name));
        }
        catch (StepFailed)
        {
            return false;
        }
    }

    /// <summary>A line for everything that can be read or tapped: its place, what it is, its text.</summary>
    public IEnumerable<string> Describe()
    {
        foreach (var node in InReadingOrder)
        {
            var canTap = TakesTaps(node) && node.IsReachable;
            if (canTap || !string.IsNullOrEmpty(node.ReadableText))
            {
                var (x, y) = node.ScreenPosition;
                yield return $"{x,6:0}{y,6:0}  {(canTap ? $"[{node.Name}]" : ""),-28} {node.ReadableText}".TrimEnd();
            }
        }
    }

    /// <summary>Texts of which a part is missing, those that hang out of their frame, and those that lie over each other.</summary>
    public IEnumerable<string> FindSqueezed()
    {
        var labels = stage.Shown.OfType<Label>().Where(label => label.ReadableText!.Any(char.IsLetter) && IsOnTop(label)).ToList();
        foreach (var label in labels.Where(label => label.IsCut))
        {
            yield return $"'{label.ReadableText}' is cut";
        }

        foreach (var label in labels.Where(HangsOut))
        {
            yield return $"'{label.ReadableText}' hangs out of its frame";
        }

        foreach (var (i, label) in labels.Index())
        {
            if (labels.Skip(i + 1).FirstOrDefault(other => Overlap(label, other)) is { } other)
            {
                yield return $"'{label.ReadableText}' lies over '{other.ReadableText}'";
            }
        }
    }

    /// <summary>Something like a panel keeps taps from what is behind it and does nothing with them.</summary>
    public void CheckThatTapsCount(Node node) => Check(
        AnswersTaps(node), $"Nothing happens when one taps '{node.ReadableText ?? node.Name}'");

    public void Check(bool isTrue, string problem)
    {
        if (!isTrue)
        {
            throw new StepFailed($"{problem}. On the screen: {string.Join(" | ", Texts)}");
        }
    }

    private static (string Name, int Number) ReadNumber(string name)
    {
        var mark = name.LastIndexOf('#');
        return mark > 0 && int.TryParse(name[(mark + 1)..], out var number) && number > 0
            ? (name[..mark], number)
            : (name, 1);
    }

    private static IEnumerable<string> NamesOf(Node node) => [node.ReadableText ?? "", node.Name];

    private bool AnswersTaps(Node node) => TouchedAt(node) is { } touched && TakesTaps(touched);

    private static bool TakesTaps(Node node) => node.Tapped is not null || node is Pressable or TextField or Slider;

    private static bool Contains(string text, string part) => text.Contains(part, StringComparison.OrdinalIgnoreCase);

    /// <summary>Whether it belongs to the screen that takes the touches there.</summary>
    private bool IsOnTop(Label label) =>
        ScreensManager.Instance.CurrentScreen is { } screen && label.IsWithin(screen);

    private static bool HangsOut(Label label) =>
        label.Parent is Lineup { Look: not null } frame
        && Math.Abs(label.ScreenPosition.Y - frame.ScreenPosition.Y) > (frame.Height - label.TextHeight) / 2 + Tolerance;

    private static bool Overlap(Label one, Label other)
    {
        var (a, b) = (one.ScreenPosition, other.ScreenPosition);
        return Math.Abs(a.X - b.X) < (one.TextWidth + other.TextWidth) / 2 - Tolerance
            && Math.Abs(a.Y - b.Y) < (one.TextHeight + other.TextHeight) / 2 - Tolerance;
    }

    private Node? TouchedAt(Node node) => stage.Pointer.NodeAt(node.ScreenPosition);
}
