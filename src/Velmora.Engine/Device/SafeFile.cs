namespace Velmora.Engine;

/// <summary>Small files that are written whole: whatever happens meanwhile, the old content or the new one is there.</summary>
public static class SafeFile
{
    /// <summary>Its text, or nothing if there is none that can be read.</summary>
    public static string? Read(string file)
    {
        try
        {
            return File.Exists(file) ? File.ReadAllText(file) : null;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[SafeFile] Can't read {file}: {problem.Message}");
            return null;
        }
    }

    /// <param name="file">Its folder exists.</param>
    /// <param name="content">All that is to be in it.</param>
    /// <param name="isSecret">Then only the player's own user of this machine can read it.</param>
    /// <returns>Whether it is written.</returns>
    public static bool Write(string file, ReadOnlySpan<byte> content, bool isSecret = false)
    {
        try
        {
            var aside = file + ".new";
            File.Delete(aside);
            using (var stream = new FileStream(aside, NewFile(isSecret)))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: isSecret);
            }

            File.Move(aside, file, overwrite: true);
            return true;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Error($"[SafeFile] Can't save {file}: {problem.Message}");
            return false;
        }
    }

    private static FileStreamOptions NewFile(bool isSecret)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (isSecret && !OperatingSystem.IsWindows())
        {
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }

        return options;
    }
}
