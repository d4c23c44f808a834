namespace Velmora.Server.Turns;

/// <summary>What a folder adds to the server.</summary>
public sealed class Feature
{
    public Request[] Requests { get; init; } = [];

    /// <summary>Its members of "user_data", which a client gets at every log-in.</summary>
    public Func<Turn, Json> UserData { get; init; } = _ => new Json();

    /// <summary>Hears what players have done, within the same turn, so other features needn't know who counts it.</summary>
    public Action<Turn, Happening> Watch { get; init; } = (_, _) => { };

    /// <summary>Runs each time the server starts.</summary>
    public Action<Turn> Begin { get; init; } = _ => { };
}
