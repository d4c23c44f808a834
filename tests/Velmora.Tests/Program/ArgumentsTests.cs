using Velmora.Commands;

namespace Velmora.Tests;

public sealed class ArgumentsTests
{
    [Theory]
    [InlineData("", "play", null, false)]
    [InlineData("--gl --data here", "play", "here", true)]
    [InlineData("drive --data here script.txt", "drive script.txt", "here", false)]
    [InlineData("drive script.txt --gl", "drive script.txt", null, true)]
    public void ReadsWordsInAnyOrder(string line, string expected, string? data, bool usesCard)
    {
        var arguments = Split(line);
        var command = arguments.TakeWord() ?? "play";
        Assert.Equal(data, arguments.TakeOption("--data"));
        Assert.Equal(usesCard, arguments.TakeFlag("--gl"));
        Assert.Equal(expected, $"{command} {arguments.TakeWord()}".Trim());
        arguments.RefuseOthers();
    }

    [Theory]
    [InlineData("--data")]
    [InlineData("--data --gl")]
    [InlineData("--dta here")]
    [InlineData("--data here there")]
    [InlineData("--port 65536")]
    [InlineData("--port x")]
    public void RefusesWhatItCantUse(string line) => Assert.Throws<WrongWords>(() =>
    {
        var arguments = Split(line);
        arguments.TakeOption("--data");
        arguments.TakeFlag("--gl");
        arguments.TakeNumber("--port", standard: 8443, most: ushort.MaxValue);
        arguments.RefuseOthers();
    });

    private static Arguments Split(string line) => new(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
}
