using System.Globalization;
using Newtonsoft.Json.Serialization;

namespace OskelShared.Package.Utils;

/// <summary>
/// Assigns and resolves the object ids of one typed JSON text. Value types such as paces get an id too, but are not stored, since nothing refers to
/// them.
/// </summary>
internal sealed class RecordReferences : IReferenceResolver
{
    private readonly Dictionary<object, string> written = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<string, object> read = [];
    private int count;

    public bool IsReferenced(object context, object value) => value is not ValueType && written.ContainsKey(value);

    public string GetReference(object context, object value)
    {
        if (value is not ValueType && written.TryGetValue(value, out var known))
            return known;

        var reference = (++count).ToString(CultureInfo.InvariantCulture);
        if (value is not ValueType)
            written.Add(value, reference);
        return reference;
    }

    public void AddReference(object context, string reference, object value)
    {
        if (value is not ValueType)
            read.Add(reference, value);
    }

    public object ResolveReference(object context, string reference) => read.GetValueOrDefault(reference)!;
}
