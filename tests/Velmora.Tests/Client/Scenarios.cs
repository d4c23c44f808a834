namespace Velmora.Tests;

/// <summary>Plays every file of the folder "scenarios".</summary>
public sealed class Scenarios
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "scenarios");
    private static readonly string Pictures = Path.Combine(AppContext.BaseDirectory, "pictures");

    public static TheoryData<string> Files =>
        new(Directory.GetFiles(Folder, "*.txt").Select(file => Path.GetFileName(file)).Order());

    [Theory]
    [MemberData(nameof(Files))]
    public void Plays(string file)
    {
        var stage = Game.Open(new TestDevice(), scale: 0.5);
        using var driver = new Driver(stage, Directory.CreateDirectory(Pictures).FullName);
        driver.Run(File.ReadAllText(Path.Combine(Folder, file)));
        stage.Close();
    }
}
