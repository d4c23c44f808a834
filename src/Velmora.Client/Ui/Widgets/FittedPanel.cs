namespace Velmora.Ui;

/// <summary>A panel as high as its first child, whatever that shows.</summary>
public sealed class FittedPanel : Panel
{
    protected override bool DependsOnChildren => true;

    protected override double? ContentHeight(double p_width) => Children[0].WantedHeight(p_width);
}
