using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>Reads the typed JSON strings that some plain records contain.</summary>
internal static class TypedText
{
    /// <summary>Null for a missing text and for one that can't be parsed.</summary>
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
