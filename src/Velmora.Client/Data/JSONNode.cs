using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Velmora;

/// <summary>
/// A value in a message of the server, read leniently: what is absent or of another kind is 0, empty or false, and so
/// is everything in it. Say as what to read it: <c>int gold = reply["gold"];</c>
/// </summary>
public readonly struct JSONNode(JsonElement p_value) : IEnumerable<JSONNode>
{
    /// <summary>Whether the message has it and it isn't null.</summary>
    public bool Exists => p_value.ValueKind is not (JsonValueKind.Undefined or JsonValueKind.Null);

    public int Count => p_value.ValueKind == JsonValueKind.Array ? p_value.GetArrayLength() : 0;

    /// <summary>The names and values of an object, in their order.</summary>
    public IEnumerable<(string Name, JSONNode Value)> Members =>
        p_value.ValueKind == JsonValueKind.Object
            ? p_value.EnumerateObject().Select(member => (member.Name, new JSONNode(member.Value)))
            : [];

    private string Text => p_value.ValueKind switch
    {
        JsonValueKind.Undefined or JsonValueKind.Null => "",
        JsonValueKind.String => p_value.GetString()!,
        _ => p_value.GetRawText(),
    };

    private double Number =>
        double.TryParse(Text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public JSONNode this[string p_name] =>
        p_value.ValueKind == JsonValueKind.Object && p_value.TryGetProperty(p_name, out var value) ? new(value) : default;

    public JSONNode this[int p_index] => p_index >= 0 && p_index < Count ? new(p_value[p_index]) : default;

    public static implicit operator int(JSONNode p_node) => (int)Math.Clamp(p_node.Number, int.MinValue, int.MaxValue);

    public static implicit operator long(JSONNode p_node) =>
        long.TryParse(p_node.Text, CultureInfo.InvariantCulture, out var number) ? number : (long)p_node.Number;

    public static implicit operator double(JSONNode p_node) => p_node.Number;

    public static implicit operator string(JSONNode p_node) => p_node.Text;

    /// <summary>False are "false" and the empty text, also with spaces or capitals, and the number 0.</summary>
    public static implicit operator bool(JSONNode p_node) =>
        p_node.Text.Trim() is var text && !(text is "" or "0" || text.Equals("false", StringComparison.OrdinalIgnoreCase));

    /// <summary>Throws a <see cref="JsonException"/> if the text is no JSON.</summary>
    public static JSONNode Parse(string p_text)
    {
        var value = JsonElement.Parse(p_text);
        if (p_text.Contains(@"\ud", StringComparison.OrdinalIgnoreCase))
        {
            // It may hold half of a letter. Writing it finds that out now, not when somebody reads it.
            JsonSerializer.SerializeToUtf8Bytes(value);
        }

        return new JSONNode(value);
    }

    /// <summary>The elements of a list; anything else is an empty one.</summary>
    public IEnumerator<JSONNode> GetEnumerator() =>
        (p_value.ValueKind == JsonValueKind.Array ? p_value.EnumerateArray().Select(value => new JSONNode(value)) : [])
        .GetEnumerator();

    public override string ToString() => Text;

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
