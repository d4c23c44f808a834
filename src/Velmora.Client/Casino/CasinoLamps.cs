using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

/// <summary>Lamps in a row or ring that blink or run together.</summary>
public sealed class CasinoLamps : Node
{
    private static readonly Look on = new CentredLook(CasinoLamp.On);
    private static readonly Look off = new CentredLook(CasinoLamp.Off);

    private Func<int, int, bool> isOn = Alternate;
    private double interval = 0.6;
    private int step;

    /// <param name="p_places">From the parent's middle or, with <paramref name="p_corner"/>, from its upper left corner.</param>
    /// <param name="p_size">Of their recipe.</param>
    /// <param name="p_corner">Whether they are counted from there.</param>
    public CasinoLamps(IEnumerable<Art.Drawing.Point> p_places, double p_size, bool p_corner = false)
    {
        IsTouchable = false;
        Children =
        [
            .. p_places.Select(place => new Image(off)
            {
                Anchor = p_corner ? (0, 1) : (0.5, 0.5),
                Width = CentredLook.BREADTH * p_size,
                X = place.X,
                Y = -place.Y,
            }),
        ];
        Show();
    }

    /// <summary>Every second one, in turns.</summary>
    public static bool Alternate(int p_lamp, int p_step) => (p_lamp + p_step) % 2 == 0;

    public static bool Blink(int p_lamp, int p_step) => p_step % 2 == 0;

    public static bool Off(int p_lamp, int p_step) => false;

    /// <summary>One light runs through all of them.</summary>
    public void Chase(double p_interval, bool p_backwards = false) => Play(
        (lamp, now) => lamp == (p_backwards ? Children.Count - 1 - now % Children.Count : now % Children.Count), p_interval);

    /// <param name="p_isOn">Whether a lamp is on at a step.</param>
    /// <param name="p_interval">The seconds of each step.</param>
    public void Play(Func<int, int, bool> p_isOn, double p_interval)
    {
        (isOn, interval, step) = (p_isOn, p_interval, 0);
        Show();
    }

    protected override void OnFrame()
    {
        if (Stage.IsTimeFor(interval))
        {
            step++;
            Show();
        }
    }

    private void Show()
    {
        for (var lamp = 0; lamp < Children.Count; lamp++)
        {
            Children[lamp].Look = isOn(lamp, step) ? on : off;
        }
    }
}
