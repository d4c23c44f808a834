namespace Velmora.Server.Core;

internal static class CoreFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("user_register", Session.Register) { By = Asker.Anybody, IsVital = true },
            new("user_auth", Session.LogIn) { By = Asker.Anybody, IsVital = true },
            new(Session.Left, Session.Leave) { By = Asker.Clock },
            new("user_data", Session.Describe, Enum.GetValues<Total>()) { IsVital = true },
        ],
    };
}
