namespace Velmora.Server.Residents;

/// <param name="Share">How many of a hundred live there.</param>
/// <param name="Clock">By how many hours it is ahead of the server's.</param>
public sealed record Country(string Name, int Share, string Language, int Clock)
{
    internal static Country Read(Row row) => new(
        row.Text("country"), row.Number("share"), row.Text("language"), row.Number("clock", least: -12));
}
