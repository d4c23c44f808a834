namespace Velmora.Art.CasinoHall;

/// <summary>The table at which one guesses higher or lower, and what lies on it.</summary>
public static class CardTable
{
    /// <summary>A window higher than the layout sees the table go on.</summary>
    private const double Below = 3000;

    /// <summary>The lower half of the screen; the dealer stands behind it.</summary>
    public static readonly Picture View = new("card_table", painter =>
    {
        SKPath table = new Pen(-10, 1230)
            .BendTo(FullScreen.Middle, 1090, 1252, 1230)
            .BendTo(1883, 1370, 2400, 2208)
            .LineTo(2400, Below)
            .LineTo(-1158, Below)
            .LineTo(-1158, 2208)
            .BendTo(-641, 1370, -10, 1230)
            .Close();
        painter.Fill(table.Moved(0, -26), Brush.Between((-10, 0), (1252, 0), Rgb(0x8a4a28), Rgb(0xd08a4a), Rgb(0x6a3018)));
        painter.Fill(table, Brush.Between((0, 1090), (0, 2208), Rgb(0x17966c), Rgb(0x0b5a52), Rgb(0x0a3444)));
        painter.Stroke(new Pen(20, 1292).BendTo(FullScreen.Middle, 1160, 1222, 1292), Palette.PaleGold.Opacity(0.55), width: 5);
    });

    /// <summary>Points down at a round. Its middle is its origin.</summary>
    public static readonly Picture Arrow = new("card_table_arrow", painter =>
    {
        SKPath arrow = new Pen(-36, -22).LineTo(36, -22).LineTo(0, 26).Close();
        painter.Fill(arrow.Moved(0, 6), Palette.Ink.Opacity(0.5));
        painter.Fill(arrow, Brush.Down(Palette.PaleGold, Palette.Gold));
    });

    /// <summary>The scoreboard on which the number stands, 440 by 350.</summary>
    public static readonly Picture NumberBoard = new("card_table_board", painter =>
    {
        var board = Shape.CutCorners(Shape.Area(0, 0, 440, 350), 26);
        painter.Fill(board, Rgb(0x08182c));
        painter.Stroke(board, Palette.Green, width: 5);
    });
}
