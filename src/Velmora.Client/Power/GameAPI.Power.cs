namespace Velmora.API;

public sealed partial class GameAPI
{
    public static readonly CorvanePowerOverviewData corvanePowerOverviewData = new();

    /// <summary>Until the server tells the parts, these are pretended.</summary>
    public void GetCorvanePowerOverview() => After(ReplySeconds, () =>
        corvanePowerOverviewData.SetData(JSONNode.Parse("""{"bosses":8400,"weapons":3150,"buildings":12600}""")));
}
