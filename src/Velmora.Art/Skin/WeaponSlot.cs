namespace Velmora.Art.Skin;

/// <summary>A gold frame round a weapon that points right or, mirrored, left.</summary>
public sealed record WeaponSlot(Picture Weapon, bool IsMirrored = false) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var scale = area.Width * 0.0038;
        var slot = Shape.CutCorners(area, area.Width * 0.1);
        var x = area.Left + area.Width * (IsMirrored ? 0.956 : 0.044);
        painter.Fill(slot, Brush.Down(Rgb(0x3a2f96), Glass.Deep));
        painter.Stroke(slot, Palette.Gold, width: 3.5);
        painter.Place(Weapon, x, area.MidY - 60 * scale, scale, IsMirrored);
    }
}
