using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>Reads the typed text that some plain records carry.</summary>
internal static class TypedText
{
    /// <summary>None for no text and for a text that can't be parsed.</summary>
    public static T? Read<T>(string? text) where T : class
    {
        if (text is null)
            return null;
        try
        {
            return BaseJsonObject.FromTypedJson<T>(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
