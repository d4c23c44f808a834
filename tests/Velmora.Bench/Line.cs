namespace Velmora.Bench;

/// <summary>One measured figure. With a limit, it holds or it doesn't; without one, it only informs.</summary>
internal sealed record Line(string What, double Value, string Unit, double? Limit = null)
{
    private const int WidthOfWhat = 58;

    public bool Holds => Limit is null || Value <= Limit;

    public override string ToString()
    {
        var limit = Limit is null ? "" : $"at most {Number(Limit.Value),5}   {(Holds ? "holds" : "FAILS")}";
        return $"{What.PadRight(WidthOfWhat)} {Number(Value),8} {Unit,-8} {limit}".TrimEnd();
    }

    private static string Number(double value) => value >= 100 ? $"{value:f0}" : $"{value:0.##}";
}
