namespace Velmora.Tests;

public sealed class KeptValuesTests
{
    private readonly string _folder = TemporaryFolder.Create();

    private string Place => Path.Combine(_folder, "values.json");

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void KeepsWhatWasSaved(bool isSecret)
    {
        var values = new KeptValues(Place, isSecret);
        values.Set("name", "Zażółć 帮派 🕶");
        values.Set("volume", 25);
        values.Set("gone", 1);
        values.Save();
        values.Delete("gone");
        values.Save();
        values.Set("unsaved", 1);

        var loaded = new KeptValues(Place, isSecret);
        Assert.Equal("Zażółć 帮派 🕶", loaded.Get("name"));
        Assert.Equal(25, loaded.Get("volume", 100));
        Assert.Equal((7, 7), (loaded.Get("gone", 7), loaded.Get("unsaved", 7)));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"name\":\"Vi")]
    [InlineData("[1, 2]")]
    [InlineData("{\"name\": {}}")]
    public void DamagedFileIsKeptAside(string damaged)
    {
        File.WriteAllText(Place, damaged);
        var values = new KeptValues(Place);
        Assert.False(values.Has("name"));
        Assert.Equal(damaged, File.ReadAllText(Place + ".damaged"));
        values.Set("name", "Vito");
        values.Save();
        Assert.Equal("Vito", new KeptValues(Place).Get("name"));
    }

    [Theory]
    [InlineData("")]
    [InlineData(null)]
    public void SecretsSurviveTheLossOfTheirFile(string? damaged)
    {
        var secrets = new KeptValues(Place, isSecret: true);
        secrets.Set("token", "abc");
        secrets.Save();
        for (var i = 0; i < 2; i++)
        {
            File.Delete(Place);
            if (damaged is not null)
            {
                File.WriteAllText(Place, damaged);
            }

            secrets = new KeptValues(Place, isSecret: true);
            Assert.Equal("abc", secrets.Get("token"));
            secrets.Save();
        }
    }

    [Fact]
    public void SecretsThatCantBeOpenedStayAsTheyAre()
    {
        string[] files = [Place, Place + ".copy"];
        Array.ForEach(files, file => File.WriteAllText(file, "sealed by somebody else"));
        for (var i = 0; i < 2; i++)
        {
            var problem = Assert.Throws<InvalidDataException>(() => new KeptValues(Place, isSecret: true));
            Assert.Contains(Place, problem.Message);
        }

        Assert.All(files, file => Assert.Equal("sealed by somebody else", File.ReadAllText(file)));
    }

    [Fact]
    public void CrashWhileSavingLosesNothing()
    {
        var values = new KeptValues(Place);
        values.Set("name", "Vito");
        values.Save();
        File.WriteAllText(Place + ".new", "{\"name\":\"Vi");
        values = new KeptValues(Place);
        Assert.Equal("Vito", values.Get("name"));
        values.Set("name", "Carla");
        values.Save();
        Assert.Equal("Carla", new KeptValues(Place).Get("name"));
    }

    [Fact]
    public void WhatCantBeWrittenStaysAsItWas()
    {
        SafeFile.Write(Place, "old"u8);
        Directory.CreateDirectory(Place + ".new");
        SafeFile.Write(Place, "new"u8);
        Assert.Equal("old", File.ReadAllText(Place));
    }

    [Fact]
    public void OnlyTheOwnerReadsSecrets()
    {
        if (OperatingSystem.IsWindows())
        {
            return;
        }

        var secrets = new KeptValues(Place, isSecret: true);
        secrets.Set("token", "abc");
        secrets.Save();
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Place));
    }
}
