namespace Velmora.Server.Turns;

/// <summary>What a folder adds to the server.</summary>
public sealed class Feature
{
    public Request[] Requests { get; init; } = [];

    /// <summary>Its members of "user_data", which a client gets at every log-in.</summary>
    public Func<Turn, Json> UserData { get; init; } = _ => new Json();

    /// <summary>Runs each time the server starts.</summary>
    public Action<Turn> Begin { get; init; } = _ => { };
}
