namespace Velmora.Engine;

/// <summary>A folder for data that nobody wants to keep. It goes with the process.</summary>
public static class TemporaryFolder
{
    public static string Create()
    {
        var folder = Directory.CreateTempSubdirectory("velmora");
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Delete(folder);
        return folder.FullName;
    }

    private static void Delete(DirectoryInfo folder)
    {
        try
        {
            folder.Delete(recursive: true);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            // Somebody still uses it, or it is gone already: the system tidies up after us.
        }
    }
}
