namespace Velmora.Ui;

/// <summary>A rank in stars.</summary>
public sealed class StarRow : Node
{
    private readonly int _places;

    public StarRow(int places = 5)
    {
        (_places, Width, Height) = (places, 34 * places, 32);
        Earned = 0;
    }

    public int Earned
    {
        set => Look = new SkinLook(new Skin.Stars(value, _places));
    }
}
