namespace Velmora.Server.Services.Post;

/// <summary>What the server writes to somebody, or a player to whoever runs the server.</summary>
/// <param name="To">An e-mail address; null for whoever runs the server.</param>
/// <param name="Language">In which the texts are looked up.</param>
/// <param name="Key">Of the text; the subject's ends with "_subject".</param>
/// <param name="Values">What stands in place of placeholders.</param>
public sealed record Letter(string? To, string Language, string Key, params (string Placeholder, string Value)[] Values);
