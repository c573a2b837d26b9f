/*
 * Reads a JSON object into a dictionary and writes it back. Read collects all keys and values
 * first, then fills the map at once for plain keys, or through a callback handed to the reader for
 * others. In the second case the returned map may still be empty.
 */
using System.Collections;
using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>A map: an object whose member names are the keys.</summary>
internal sealed class MapForm(Type type, Type key, Type value) : AuthoredForm
{
    // False for keys such as assets, whose hash may depend on fields that are not filled yet.
    private readonly bool isPlain = AuthoredForms.Of(key) is LeafForm or EnumForm;

    private readonly Type concrete = type.IsInterface ? typeof(Dictionary<,>).MakeGenericType(key, value) : type;

    public override object? Read(AuthoredToken token, AuthoredReader reader)
    {
        if (!token.IsObject)
            return reader.Problem(token, $"expected a map, not {token}");

        var map = (IDictionary)Activator.CreateInstance(concrete, nonPublic: true)!;
        // An entry without a usable key is dropped only after its value was read, so problems
        // inside the value are still found.
        var entries = token.Children.Select(entry => (Key: reader.ReadKey(entry, key), Value: reader.Read(entry, value))).Where(e => e.Key != null).ToArray();

        if (isPlain)
            Fill();
        else
            reader.WhenAllAreFilled(token, Fill);
        return map;

        void Fill()
        {
            // With the indexer the last of two equal keys wins, where Add would throw.
            foreach (var entry in entries)
                map[entry.Key!] = entry.Value;
        }
    }

    public override JToken Write(object map, AuthoredWriter writer)
    {
        var json = new JObject();
        // A key must be written as a single JSON value, or the cast throws. The int key 5 becomes
        // the name "5".
        foreach (DictionaryEntry entry in (IDictionary)map)
            json.Add(((JValue)writer.Write(entry.Key, key)).ToString(CultureInfo.InvariantCulture), writer.Write(entry.Value, value));
        return json;
    }
}
