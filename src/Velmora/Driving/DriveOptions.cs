using System.Globalization;
using Velmora.Commands;
using Velmora.Engine;

namespace Velmora.Driving;

/// <summary>How a script is played.</summary>
internal sealed record DriveOptions
{
    /// <summary>Its file; standard input if there is none.</summary>
    public string? Script { get; private init; }

    public required string Data { get; init; }

    public required string Pictures { get; init; }

    public required DateTimeOffset Time { get; init; }

    /// <summary>Whether one can watch.</summary>
    public bool HasWindow { get; private init; }

    /// <summary>Of the pictures, in pixels, if the game is to be played in another shape than its layout's.</summary>
    public SkiaSharp.SKSizeI? Size { get; init; }

    public static DriveOptions Read(Arguments arguments)
    {
        var options = new DriveOptions
        {
            Data = arguments.TakeOption("--data") ?? TemporaryFolder.Create(),
            Pictures = arguments.TakeOption("--pictures") ?? ".",
            Time = arguments.TakeOption("--time") is { } time ? ReadTime(time) : DrivenClock.Start,
            Size = arguments.TakeOption("--size") is { } size ? ReadSize(size) : null,
            HasWindow = arguments.TakeFlag("--window"),
            Script = arguments.TakeWord(),
        };
        arguments.RefuseOthers();
        return options;
    }

    public static SkiaSharp.SKSizeI ReadSize(string word) =>
        word.Split('x') is [var width, var height] && int.TryParse(width, out var across) && int.TryParse(height, out var down)
            ? new(across, down)
            : throw new WrongWords($"\"{word}\" is not a size such as 1920x1080.");

    private static DateTimeOffset ReadTime(string word) =>
        DateTimeOffset.TryParse(word, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var time)
            ? time
            : throw new WrongWords($"\"{word}\" is not a time.");
}
