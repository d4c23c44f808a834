namespace Velmora.Tests;

/// <summary>For faults that no compiler sees, such as a name that nothing answers to.</summary>
internal static class SourceCode
{
    public static string[] FilesOfClient() => FilesOf("Velmora.Client");

    public static string[] FilesOf(string project)
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Velmora.slnx")))
        {
            folder = folder.Parent!;
        }

        return Directory.GetFiles(Path.Combine(folder.FullName, "src", project), "*.cs", SearchOption.AllDirectories);
    }
}
