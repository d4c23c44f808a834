using System.Buffers;
using System.Collections;
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Velmora.WSS;

/// <summary>A request on its way: what it asks, and what is done with its own reply.</summary>
public sealed class WssRequest
{
    private static readonly JsonWriterOptions letters = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly Action<JSONNode>? responseSetter;
    private readonly string message;

    internal WssRequest(string p_request, Action<JSONNode>? p_responseSetter, string p_message) =>
        (Request, responseSetter, message) = (p_request, p_responseSetter, p_message);

    /// <summary>Its name, and its reply's.</summary>
    public string Request { get; }

    /// <summary>Whether nobody waits for it any more: the reply was applied, or there won't be any.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Whether it may go out before the player is logged in.</summary>
    internal bool ForceNotAuth { get; init; }

    /// <summary>Whether every log-in asks it anew.</summary>
    internal bool IsPartOfLogIn { get; init; }

    /// <summary>Whether the present connection has carried it.</summary>
    internal bool HasGoneOut => SentAt is not null;

    /// <summary>Since when the present connection owes its reply.</summary>
    internal double? SentAt { get; set; }

    /// <summary>
    /// The text of a message. All values travel as texts: enumeration members by name, lists with commas, a switch that
    /// is on as 1. What is absent, and a switch that is off, is left out.
    /// </summary>
    public static string BuildRequest(string p_request, params ReadOnlySpan<(string Key, object? Value)> p_parameters)
    {
        var written = new ArrayBufferWriter<byte>();
        using (var writer = new Utf8JsonWriter(written, letters))
        {
            writer.WriteStartObject();
            writer.WriteString("request", p_request);
            foreach (var (key, value) in p_parameters)
            {
                if (ToWire(value) is { } text)
                {
                    writer.WriteString(key, text);
                }
            }

            writer.WriteEndObject();
        }

        return Encoding.UTF8.GetString(written.WrittenSpan);
    }

    public override string ToString() => message;

    internal void Answer(JSONNode p_reply)
    {
        IsOver = true;
        responseSetter?.Invoke(p_reply);
    }

    internal void Drop() => IsOver = true;

    private static string? ToWire(object? p_value) => p_value switch
    {
        null or false => null,
        true => "1",
        string text => text,
        IEnumerable list => string.Join(',', list.Cast<object>().Select(ToWire)),
        _ => Convert.ToString(p_value, CultureInfo.InvariantCulture),
    };
}
