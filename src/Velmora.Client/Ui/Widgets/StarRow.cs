namespace Velmora.Ui;

/// <summary>A rank in stars.</summary>
public sealed class StarRow : Node
{
    private readonly int places;

    public StarRow(int p_places = 5)
    {
        (places, Width, Height) = (p_places, 34 * p_places, 32);
        Earned = 0;
    }

    public int Earned
    {
        set => Look = new SkinLook(new Skin.Stars(value, places));
    }
}
