/*
 * Turns an object graph into the indented JSON of one asset file. WriteRoot starts WriteObject,
 * which goes through the contract's members, and Write passes each value to the form of its type,
 * which may call back into the writer. The tables of written objects and ids last as long as the
 * writer, so use a new one for each file: a second root could refer to ids of the first.
 */
using System.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>Writes an authored object in the form of asset files. Members that hold their class's default are left out.</summary>
internal sealed class AuthoredWriter
{
    /// <summary>
    /// Compared by identity, so two equal but separate objects are both written out.
    /// </summary>
    private readonly Dictionary<object, JObject> written = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<Type, object?> defaults = [];
    private int ids;

    public string WriteRoot(object root, IReadOnlyList<string> labels)
    {
        // Declaring the root as object makes WriteObject add "$type", which the labels are placed
        // after.
        var json = WriteObject(root, typeof(object));
        if (labels.Count > 0)
            json.Property("$type")!.AddAfterSelf(new JProperty("$labels", new JArray(labels)));
        return json.ToString(Formatting.Indented).ReplaceLineEndings("\n") + "\n";
    }

    public JToken Write(object? value, Type type) => value == null ? JValue.CreateNull() : AuthoredForms.Of(type).Write(value, this);

    public JToken IdOf(EngineObject asset) => asset is Asset { AssetId.Length: > 0 } stored ? new JValue(stored.AssetId)
        : throw new InvalidOperationException($"{asset.GetType().Name} \"{asset.Name}\" is in no file, so no other file can refer to it.");

    public JObject WriteObject(object value, Type declared)
    {
        var type = value.GetType();
        if (!type.IsValueType && written.TryGetValue(value, out var first))
        {
            // An object gets its "$id" only when it is met a second time, so objects used once
            // carry none.
            if (first["$id"] == null)
                first.AddFirst(new JProperty("$id", $"{++ids}"));
            return new JObject { ["$ref"] = first["$id"]!.ToString() };
        }

        var json = new JObject();
        // Entered before the members are written, so that a cycle back to this object ends in a
        // "$ref" instead of endless recursion.
        if (!type.IsValueType)
            written[value] = json;
        // Without "$type" the reader makes the declared type, so only a differing class is named.
        if (type != declared)
            json["$type"] = AuthoredTypes.NameOf(type);
        (value as IAuthoredCallbacks)?.BeforeSave();
        foreach (var member in AuthoredContract.Of(type).Members)
        {
            var current = member.Get(value);
            if (!IsSame(current, DefaultOf(type) is { } fresh ? member.Get(fresh) : null))
                json[member.Name] = Write(current, member.Type);
        }
        return json;
    }

    /// <summary>
    /// One fresh instance per class serves for all comparisons; its class needs a constructor
    /// without parameters.
    /// </summary>
    private object? DefaultOf(Type type)
    {
        if (!defaults.TryGetValue(type, out var fresh))
            defaults[type] = fresh = Activator.CreateInstance(type, nonPublic: true);
        return fresh;
    }

    /// <summary>
    /// Two empty collections count as the same, but a filled one or a nested object is always
    /// written, even if its content equals the default's.
    /// </summary>
    private static bool IsSame(object? value, object? usual) => value switch
    {
        null => usual == null,
        _ when usual == null => false,
        ICollection { Count: 0 } => usual is ICollection { Count: 0 },
        Curve curve => usual is Curve other && curve.Keys.SequenceEqual(other.Keys),
        _ => (LeafForm.All.ContainsKey(value.GetType()) || value is Enum) && value.Equals(usual),
    };
}
