using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velmora.Server.Wire;

/// <summary>Reads no number that is infinite or none at all: what is calculated with it couldn't be stored.</summary>
internal sealed class FiniteNumber : JsonConverter<double>
{
    public override double Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        reader.GetDouble() is var number && double.IsFinite(number) ? number : throw new JsonException();

    public override void Write(Utf8JsonWriter writer, double value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}
