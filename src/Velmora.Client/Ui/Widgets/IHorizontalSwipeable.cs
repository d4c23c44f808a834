namespace Velmora.Utility;

/// <summary>Something that goes on to its next part, or back, when it is swiped.</summary>
public interface IHorizontalSwipeable
{
    /// <param name="p_direction">1 after a swipe to the left, 0 after one to the right.</param>
    void SlideShowreel(int p_direction);
}
