using Newtonsoft.Json;

namespace Trailvex.Server;

/// <summary>Reads request bodies as plain JSON, with a low depth limit.</summary>
internal abstract class PlainJson : BaseJsonObject
{
    private const int DeepestRequest = 32;

    private static readonly JsonSerializerSettings requestSettings = new(DefaultJsonSettings) { MaxDepth = DeepestRequest };

    /// <exception cref="Refusal">The text is not a valid record of that type.</exception>
    public static T ReadRequest<T>(string text)
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(text, requestSettings) ?? throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid request");
        }
        catch (Exception error) when (error is not Refusal)
        {
            // Not only JSON exceptions: the reader throws others too, for a "$type" that is not a string.
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid request");
        }
    }

    /// <summary>Reads a stored record, with classes of the service in place of the model's own.</summary>
    public static T Read<T>(string text, params IList<JsonConverter> converters) =>
        JsonConvert.DeserializeObject<T>(text, new JsonSerializerSettings(DefaultJsonSettings) { Converters = converters })!;
}
