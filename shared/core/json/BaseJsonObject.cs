using Newtonsoft.Json;

namespace OskelShared.Package.Utils;

/// <summary>
/// A record that travels as JSON: plain to and from the backend, typed (each object tagged with its class) over the
/// realtime channel.
/// </summary>
public abstract class BaseJsonObject
{
    /// <summary>Deep enough for every record, and shallow enough for a stack of one megabyte.</summary>
    private const int MaxDepth = 256;

    protected static readonly JsonSerializerSettings DefaultJsonSettings = new()
    {
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        MaxDepth = MaxDepth,
        // Content may have cyclic references. Cycles are detected by reference, not by equality.
        ReferenceLoopHandling = ReferenceLoopHandling.Ignore,
        EqualityComparer = ReferenceEqualityComparer.Instance,
    };

    protected static readonly JsonSerializerSettings TypedJsonSettings = new()
    {
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        MaxDepth = MaxDepth,
        ReferenceLoopHandling = ReferenceLoopHandling.Serialize,
        PreserveReferencesHandling = PreserveReferencesHandling.Objects,
        ReferenceResolverProvider = () => new RecordReferences(),
        TypeNameHandling = TypeNameHandling.Objects,
        SerializationBinder = new CustomSerializationTypesWithDefaultFallbackBinder(),
        // The binder's names are already short; the serializer would shorten them again for each object.
        TypeNameAssemblyFormatHandling = TypeNameAssemblyFormatHandling.Full,
        Formatting = Formatting.Indented,
    };

    private static readonly JsonSerializerSettings logSettings = new(DefaultJsonSettings)
    {
        ContractResolver = new SecretHidingContractResolver(),
    };

    /// <summary>The record as plain JSON for logs: members marked <see cref="SecretAttribute"/> are blanked.</summary>
    public override string ToString() => JsonConvert.SerializeObject(this, logSettings);

    public string ToTypedString() => ToTypedJson(this);

    public static string ToJson(object? value) => JsonConvert.SerializeObject(value, DefaultJsonSettings);

    public static string ToTypedJson(object? value) => JsonConvert.SerializeObject(value, TypedJsonSettings);

    public static T? FromJson<T>(string json) => JsonConvert.DeserializeObject<T>(json, DefaultJsonSettings);

    /// <summary>Deserialises plain JSON; null for any text that can't be read.</summary>
    public static T? FromJsonSafe<T>(string? json)
    {
        if (json is null)
            return default;

        try
        {
            return FromJson<T>(json);
        }
        catch (Exception)
        {
            return default;
        }
    }

    public static T? FromTypedJson<T>(string json) => JsonConvert.DeserializeObject<T>(json, TypedJsonSettings);

    /// <summary>Deserialises the record that the type tag names; null, with a log entry, when it can't be read.</summary>
    public static BaseJsonObject? FromTypedJson(string json)
    {
        try
        {
            return JsonConvert.DeserializeObject(json, TypedJsonSettings) as BaseJsonObject;
        }
        catch (Exception e)
        {
            EngineLog.Write(LogKind.Error, $"[<b>BaseJsonObject</b>] Exception when deserializing typed json\n{json}");
            EngineLog.Exception(e);
            return null;
        }
    }

    /// <summary>Reads typed JSON into an object that exists already.</summary>
    public static void PopulateObject<T>(T obj, string json) where T : class
    {
        ArgumentNullException.ThrowIfNull(obj);
        ArgumentNullException.ThrowIfNull(json);
        JsonConvert.PopulateObject(json, obj, TypedJsonSettings);
    }
}
