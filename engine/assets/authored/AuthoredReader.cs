using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>Fills objects from one asset file. Problems are collected, so that one reading finds them all.</summary>
internal sealed class AuthoredReader(string file, AssetBatch batch, AssetEntry owner)
{
    private readonly Dictionary<string, object> shared = [];
    private Dictionary<string, JObject>? definitions;

    public List<string> Problems { get; } = [];

    /// <summary>Every object made of this file, inner ones first.</summary>
    public List<object> Made { get; } = [];

    /// <summary>Reads the text with the line of each value. Throws <see cref="AssetException"/> for broken JSON.</summary>
    public static JObject Parse(string file, string text)
    {
        try
        {
            using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None, MaxDepth = 256 };
            var json = JObject.Load(reader, new JsonLoadSettings { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error });
            while (reader.Read())
                if (reader.TokenType != JsonToken.Comment)
                    throw new JsonReaderException("more text after the end", "", reader.LineNumber, reader.LinePosition, null);
            return json;
        }
        catch (JsonReaderException broken)
        {
            throw new AssetException($"{file}:{broken.LineNumber}: {broken.Path}: {broken.Message}", broken);
        }
    }

    /// <summary>A value as an error message shows it.</summary>
    public static string Show(JToken token) => token.Type switch
    {
        JTokenType.Object => "an object",
        JTokenType.Array => "a list",
        JTokenType.Null => "null",
        _ => token.ToString(Formatting.None),
    };

    public object? Problem(JToken at, string text)
    {
        Problems.Add($"{file}:{((IJsonLineInfo)at).LineNumber}: {(at.Path.Length > 0 ? at.Path + ": " : "")}{text}");
        return null;
    }

    public object? Read(JToken token, Type type)
    {
        if (token.Type != JTokenType.Null)
            return AuthoredForms.Of(type).Read(token, this);
        return type.IsValueType && Nullable.GetUnderlyingType(type) == null ? Problem(token, $"a {type.Name} can't be null") : null;
    }

    public object? ReadKey(JProperty entry, Type type)
    {
        var before = Problems.Count;
        var token = type != typeof(string) && long.TryParse(entry.Name, out var number) ? new JValue(number) : new JValue(entry.Name);
        var key = AuthoredForms.Of(type).Read(token, this);
        if (Problems.Count == before)
            return key;
        Problems.RemoveRange(before, Problems.Count - before);
        return Problem(entry, $"\"{entry.Name}\" is no key of kind {type.Name}");
    }

    public object? ReadObject(JObject json, Type declared)
    {
        if (json.Property("$ref") is { } reference)
            return Find(reference, declared);
        if ((string?)json["$id"] is { } id && shared.TryGetValue(id, out var made))
            return made;
        return Create(json, declared) is { } instance ? Fill(instance, json) : null;
    }

    /// <summary>Makes the object that the text describes, with its class's own defaults.</summary>
    public object? Create(JObject json, Type declared)
    {
        var type = declared;
        if (json.Property("$type") is { } name)
        {
            if (AuthoredTypes.Find(name.Value.ToString(), declared, out var problem) is not { } found)
                return Problem(name, problem);
            type = found;
        }
        if (type.IsAbstract || type.IsInterface || type == typeof(object))
            return Problem(json, $"\"$type\" is missing: a {type.Name} may be of several classes");
        try
        {
            return Activator.CreateInstance(type, nonPublic: true);
        }
        catch (MissingMethodException)
        {
            return Problem(json, $"{type.Name} has no constructor without parameters");
        }
        catch (TargetInvocationException failed)
        {
            return Problem(json, $"{type.Name} can't be made: {failed.InnerException!.Message}");
        }
    }

    public object Fill(object instance, JObject json)
    {
        if ((string?)json["$id"] is { } id)
            shared[id] = instance;

        var contract = AuthoredContract.Of(instance.GetType());
        foreach (var property in json.Properties())
        {
            if (property.Name is "$type" or "$id" || (property.Name == "$labels" && json.Parent == null))
                continue;
            if (contract.Find(property.Name) is not { } member)
            {
                Problem(property, $"{contract.Type.Name} has no member \"{property.Name}\"");
                continue;
            }
            var before = Problems.Count;
            var value = Read(property.Value, member.Type);
            if (Problems.Count == before)
                member.Set(instance, value);
        }
        Made.Add(instance);
        return instance;
    }

    /// <summary>The asset of this id, for a field of the given type. It may not be filled yet.</summary>
    public object? Link(JToken at, string id, Type type)
    {
        var instance = batch.Link(id, type, owner, out var problem);
        return problem.Length == 0 ? instance : Problem(at, problem);
    }

    public void Register(JToken at, IAssetReference reference) => batch.Register(reference, text => Problem(at, text));

    public void WhenAllAreFilled(JToken at, Action work) => batch.WhenAllAreFilled(() =>
    {
        try
        {
            work();
        }
        catch (Exception error)
        {
            Problem(at, (error.InnerException ?? error).Message);
        }
    });

    private object? Find(JProperty reference, Type declared)
    {
        var id = reference.Value.ToString();
        if (!shared.TryGetValue(id, out var made))
        {
            // The definition may stand further down.
            definitions ??= ((JContainer)reference.Root).DescendantsAndSelf().OfType<JObject>().Where(o => o["$id"] != null)
                .GroupBy(o => o["$id"]!.ToString()).ToDictionary(g => g.Key, g => g.First());
            if (!definitions.TryGetValue(id, out var definition))
                return Problem(reference, $"no object in this file has the \"$id\" \"{id}\"");
            if ((made = ReadObject(definition, declared)) == null)
                return null;
        }
        return declared.IsInstanceOfType(made) ? made : Problem(reference, $"\"{id}\" is a {made.GetType().Name}, no {declared.Name}");
    }
}
