/*
 * Keeps each variable in the map of its primitive kind; a map is created when first needed. The
 * maps themselves do not enforce the rule of one map for each id, so code that writes to them
 * directly must call EraseValue first if the id may hold another kind. ToDetailMap and
 * FromDetailMap convert to and from a single mixed map.
 */
using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Utils;

/// <summary>
/// The values of persistent variables by variable id, one map for each primitive kind. An id is in one map at most.
/// </summary>
public class SerializableValueContainer : BaseJsonObject
{
    private Dictionary<string, bool>? booleanValues;
    private Dictionary<string, long>? integerValues;
    private Dictionary<string, double>? decimalValues;
    private Dictionary<string, string?>? stringValues;

    /// <summary>
    /// Null may be assigned; the next read then creates an empty map, so readers do not see null.
    /// </summary>
    [AllowNull]
    public Dictionary<string, bool> BooleanValues
    {
        get => booleanValues ??= [];
        set => booleanValues = value;
    }

    [AllowNull]
    public Dictionary<string, long> IntegerValues
    {
        get => integerValues ??= [];
        set => integerValues = value;
    }

    [AllowNull]
    public Dictionary<string, double> DecimalValues
    {
        get => decimalValues ??= [];
        set => decimalValues = value;
    }

    [AllowNull]
    public Dictionary<string, string?> StringValues
    {
        get => stringValues ??= [];
        set => stringValues = value;
    }

    /// <summary>
    /// Uses the fields, so counting creates no maps.
    /// </summary>
    public int Count => (booleanValues?.Count ?? 0) + (integerValues?.Count ?? 0) + (decimalValues?.Count ?? 0) + (stringValues?.Count ?? 0);

    /// <summary>
    /// Tries all four maps, because the id does not tell its kind. An id that is not there is
    /// ignored.
    /// </summary>
    public void EraseValue(string id)
    {
        booleanValues?.Remove(id);
        integerValues?.Remove(id);
        decimalValues?.Remove(id);
        stringValues?.Remove(id);
    }

    /// <summary>
    /// The maps are copied, so adding or erasing in one container does not show in the other.
    /// </summary>
    public SerializableValueContainer Clone() => new()
    {
        BooleanValues = new(BooleanValues),
        IntegerValues = new(IntegerValues),
        DecimalValues = new(DecimalValues),
        StringValues = new(StringValues),
    };

    /// <summary>All values in one map.</summary>
    public Dictionary<string, object?> ToDetailMap()
    {
        var details = new Dictionary<string, object?>();
        // Add throws on an id that is already present, so the conversion depends on each id being
        // in one map only.
        BooleanValues.ForEach((id, value) => details.Add(id, value));
        IntegerValues.ForEach((id, value) => details.Add(id, value));
        DecimalValues.ForEach((id, value) => details.Add(id, value));
        StringValues.ForEach((id, value) => details.Add(id, value));
        return details;
    }

    /// <summary>Puts each value into the map of its kind; other kinds are stored as text.</summary>
    public static SerializableValueContainer FromDetailMap(IReadOnlyDictionary<string, object?>? details)
    {
        var container = new SerializableValueContainer();
        foreach (var (id, value) in details ?? new Dictionary<string, object?>())
        {
            switch (value)
            {
                // Null has no kind and is dropped, so a null text does not survive a round trip
                // through the detail map.
                case null:
                    break;
                case bool flag:
                    container.BooleanValues[id] = flag;
                    break;
                case double or float:
                    container.DecimalValues[id] = Convert.ToDouble(value);
                    break;
                // Values above long.MaxValue wrap to negative numbers, where Convert.ToInt64 would
                // throw: ulong.MaxValue is stored as -1.
                case ulong large:
                    container.IntegerValues[id] = unchecked((long)large);
                    break;
                case long or int or short or sbyte or uint or ushort or byte:
                    container.IntegerValues[id] = Convert.ToInt64(value);
                    break;
                // Text stays as it is; a decimal or a char, for instance, is stored in its
                // ToString form.
                default:
                    container.StringValues[id] = value.ToString();
                    break;
            }
        }

        return container;
    }
}
