/*
 * Captures a value of any shape as JRaw while reading, and leaves JSON null as null.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace OskelShared.Package.Utils;

/// <summary>Keeps a member's raw JSON, for a reader that knows its type.</summary>
internal sealed class RawJsonConverter : JsonConverter
{
    /// <summary>
    /// Makes the serializer write the value in its usual way, without calling WriteJson.
    /// </summary>
    public override bool CanWrite => false;

    public override bool CanConvert(Type objectType) => objectType == typeof(object);

    /// <summary>
    /// Takes in the whole value, nested objects and arrays included.
    /// </summary>
    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        reader.TokenType == JsonToken.Null ? null : JRaw.Create(reader);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}
