using System.Runtime.InteropServices;
using System.Text;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>The real machine.</summary>
public sealed partial class Desktop : Device
{
    /// <summary>All drawing needs it, and small systems lack it.</summary>
    private const string FontLibrary = "libfontconfig.so.1";

    /// <summary>No timer reaches much further, and nobody leaves the game open as long.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromDays(30);

    /// <summary>Ends if nobody holds it.</summary>
    private static Timer? _cleaning;

    private CancellationTokenSource _notices = new();

    public Desktop(string dataFolder)
        : base(dataFolder) => Language = PreferredLanguage();

    /// <summary>Where this kind of system keeps what programs store for their user.</summary>
    public static string UsualDataFolder => Path.Combine(
        Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Velmora");

    /// <summary>Where its user lives, by two letters.</summary>
    public static unsafe string Country
    {
        get
        {
            using var places = SDL_GetPreferredLocales();
            return (places is { Count: > 0 } ? Marshal.PtrToStringUTF8((nint)places[0].country) : null) ?? "GB";
        }
    }

    public override string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    /// <summary>Tells the system whose windows and sounds these are. To be called before there are any.</summary>
    /// <exception cref="FileNotFoundException">Something of the system's is missing. The message is for the player.</exception>
    public static void Introduce()
    {
        SDL_SetAppMetadata("Velmora", typeof(Desktop).Assembly.GetName().Version!.ToString(fieldCount: 3), "velmora");
        if (System.OperatingSystem.IsWindows() && GetConsoleProcessList(new uint[2], 2) == 1)
        {
            // Whoever starts the game with a click gets a console that nobody else uses.
            FreeConsole();
        }

        if (System.OperatingSystem.IsLinux())
        {
            if (!NativeLibrary.TryLoad(FontLibrary, out _))
            {
                throw new FileNotFoundException($"{FontLibrary} is missing on this machine. Install it with your system's package manager.");
            }

            ReturnFreedMemory();
        }
    }

    /// <summary>Says in a box of the system's own why there is no game. Who started it with a click sees no console.</summary>
    public static unsafe void Apologise(string reason)
    {
        // Some systems don't break lines in it.
        var lines = reason.Replace(". ", ".\n");
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Velmora", lines, null);
    }

    /// <summary>Asks in such a box before there is a window.</summary>
    /// <returns>Whether the player wants the second answer. If the system can't ask, it is the first.</returns>
    public static unsafe bool PrefersSecond(string question, string first, string second)
    {
        fixed (byte* title = "Velmora"u8, message = Encoding.UTF8.GetBytes(question + '\0'))
        fixed (byte* one = Encoding.UTF8.GetBytes(first + '\0'), two = Encoding.UTF8.GetBytes(second + '\0'))
        {
            var buttons = stackalloc SDL_MessageBoxButtonData[]
            {
                new() { buttonID = 0, text = one, flags = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT },
                new() { buttonID = 1, text = two },
            };
            var box = new SDL_MessageBoxData { title = title, message = message, numbuttons = 2, buttons = buttons };
            var answer = 0;
            return SDL_ShowMessageBox(&box, &answer) && answer == 1;
        }
    }

    public override bool CanNotify => Notices.ArePossible;

    public override async void NotifyLater(TimeSpan wait, string text)
    {
        if (wait > LongestWait)
        {
            return;
        }

        var end = _notices.Token;
        await Task.Delay(wait, end).ContinueWith(_ => { }, TaskScheduler.Default);
        if (!end.IsCancellationRequested)
        {
            await Notices.Show(text);
        }
    }

    public override void ForgetNotifications()
    {
        _notices.Cancel();
        _notices = new CancellationTokenSource();
    }

    protected override void Browse(Uri address)
    {
        if (!SDL_OpenURL(address.AbsoluteUri))
        {
            Log.Warning($"[Device] Can't open {address}: {SDL_GetError()}");
        }
    }

    /// <summary>
    /// Linux would give each thread that paints a store of memory of its own, and keep in it what images leave behind. So they
    /// share two, which are cleaned up now and then.
    /// </summary>
    private static void ReturnFreedMemory()
    {
        // The C library calls it M_ARENA_MAX.
        const int MostStores = -8;
        SetMemoryOption(MostStores, 2);
        var pause = TimeSpan.FromSeconds(10);
        _cleaning = new Timer(_ => TrimMemory(0), null, pause, pause);
    }

    private static unsafe string PreferredLanguage()
    {
        using var languages = SDL_GetPreferredLocales();
        return languages is { Count: > 0 } ? Marshal.PtrToStringUTF8((nint)languages[0].language) ?? "en" : "en";
    }

    [LibraryImport("kernel32")]
    private static partial uint GetConsoleProcessList([Out] uint[] processes, uint room);

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool FreeConsole();

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial void SetMemoryOption(int option, int value);

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial void TrimMemory(nuint kept);
}
