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

    /// <summary>If there is none yet, makes one that only the player's own user of this machine can look into.</summary>
    public static void CreateFolder(string folder)
    {
        if (OperatingSystem.IsWindows())
        {
            Directory.CreateDirectory(folder);
        }
        else
        {
            Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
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

            Replace(file, aside);
            return true;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Error($"[SafeFile] Can't save {file}: {problem.Message}");
            return false;
        }
    }

    /// <summary>On Windows, whoever looks into every new file may hold it for a moment.</summary>
    private static void Replace(string file, string aside)
    {
        const int Tries = 5;
        for (var number = 1; ; number++)
        {
            try
            {
                File.Move(aside, file, overwrite: true);
                return;
            }
            catch (Exception problem) when (number < Tries && problem is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(10 * number);
            }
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
