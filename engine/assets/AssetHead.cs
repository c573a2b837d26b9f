using System.Text.Json;

namespace Trailvex.Engine;

/// <summary>The type and labels of a data file, read without parsing all of it.</summary>
/// <param name="IsWhole">False when a syntax error comes before the end of the labels.</param>
internal sealed record AssetHead(string? TypeName, IReadOnlyList<string> Labels, bool IsWhole)
{
    /// <summary>Skips everything but type and labels.</summary>
    public static AssetHead Read(ReadOnlySpan<byte> text)
    {
        string? type = null;
        var labels = new List<string>();
        var missing = text.IndexOf("\"$labels\""u8) < 0 ? 1 : 2;
        var json = new Utf8JsonReader(AuthoredToken.WithoutMark(text), new() { CommentHandling = JsonCommentHandling.Skip, MaxDepth = 256 });
        try
        {
            json.Read();
            while (missing > 0 && json.Read() && json.TokenType == JsonTokenType.PropertyName)
            {
                var isType = json.ValueTextEquals("$type"u8);
                var isLabels = json.ValueTextEquals("$labels"u8);
                json.Read();
                if (isType && json.TokenType == JsonTokenType.String)
                    type = json.GetString();
                else if (isLabels && json.TokenType == JsonTokenType.StartArray)
                    while (json.Read() && json.TokenType == JsonTokenType.String)
                        labels.Add(json.GetString()!);
                else
                {
                    json.Skip();
                    continue;
                }
                missing--;
            }
        }
        catch (JsonException)
        {
            return new(type, labels, IsWhole: false);
        }
        return new(type, labels, IsWhole: true);
    }
}
