using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>Where the window's content lies on the desktop, in the desktop's own units.</summary>
internal readonly record struct WindowPlace(int X, int Y, int Width, int Height)
{
    private const string Preference = "window";

    /// <summary>On a screen that shows everything in its normal size.</summary>
    private const int TitleBar = 40;

    /// <summary>In the middle of the main screen.</summary>
    public static unsafe WindowPlace AsLargeAsPossible(double shape)
    {
        SDL_Rect free;
        var display = SDL_GetPrimaryDisplay();
        SDL_GetDisplayUsableBounds(display, &free);
        var titleBar = (int)(TitleBar * SDL_GetDisplayContentScale(display));
        var height = free.h - titleBar;
        var width = Math.Min(free.w, (int)(height * shape));
        return new WindowPlace(free.x + (free.w - width) / 2, free.y + free.h - height, width, height);
    }

    /// <summary>The last place, if a screen still shows all of it.</summary>
    public static unsafe WindowPlace? Remembered(KeptValues preferences)
    {
        var numbers = preferences.Get(Preference).Split(' ');
        if (numbers.Length != 4 || !numbers.All(number => int.TryParse(number, out _)))
        {
            return null;
        }

        var place = numbers.Select(int.Parse).ToArray();
        var window = new SDL_Rect { x = place[0], y = place[1], w = place[2], h = place[3] };
        SDL_Rect free, seen;
        SDL_GetDisplayUsableBounds(SDL_GetDisplayForRect(&window), &free);
        var isWhole = SDL_GetRectIntersection(&window, &free, &seen) && seen.w == window.w && seen.h == window.h;
        return isWhole ? new WindowPlace(window.x, window.y, window.w, window.h) : null;
    }

    public static unsafe WindowPlace Of(SDL_Window* window)
    {
        // A window that has just opened may still be on its way to its place.
        SDL_SyncWindow(window);
        int x, y, width, height;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        return new WindowPlace(x, y, width, height);
    }

    public void Remember(KeptValues preferences) => preferences.Set(Preference, $"{X} {Y} {Width} {Height}");
}
