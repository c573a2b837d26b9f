/*
 * Lets Json.NET store a distance as one number instead of an object with a field. Reading also
 * accepts numbers in text and, for a nullable target, null; other tokens throw.
 */
using System.Globalization;
using Newtonsoft.Json;

namespace OskelShared.Package.Utils;

/// <summary>Writes a distance as a bare number of kilometres.</summary>
public class DistanceValueJsonConverter : JsonConverter
{
    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        // A nullable distance is boxed as its plain value, so this one test covers both types that
        // CanConvert admits. Null fails it and throws.
        if (value is not DistanceValue distance)
            throw new JsonSerializationException("Expected distance value object.");
        writer.WriteValue(distance.Kilometers);
    }

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        switch (reader.TokenType)
        {
            // GetUnderlyingType is null for the plain struct, which cannot hold null, so just the
            // nullable form gets past this.
            case JsonToken.Null:
                return Nullable.GetUnderlyingType(objectType) is null
                    ? throw new JsonSerializationException("Cannot convert null value to Nullable.")
                    : null;
            case JsonToken.Integer or JsonToken.Float:
                // Parsed from text, because the reader returns a very long number as another type.
                _ = double.TryParse(Convert.ToString(reader.Value, CultureInfo.InvariantCulture), CultureInfo.InvariantCulture, out var number);
                return new DistanceValue(number);
            // The invariant culture makes the point the decimal mark on every machine. A comma
            // counts as a group separator, so "1,5" reads as 15.
            case JsonToken.String:
                return double.TryParse((string)reader.Value!, CultureInfo.InvariantCulture, out var kilometers)
                    ? new DistanceValue(kilometers)
                    : throw new JsonSerializationException($"Cannot convert invalid value to {objectType}.");
            default:
                throw new JsonSerializationException(
                    $"Unexpected token parsing distance value. Expected Float, Integer, or String. Got {reader.TokenType}.");
        }
    }

    public override bool CanConvert(Type t) => t == typeof(DistanceValue) || t == typeof(DistanceValue?);
}
