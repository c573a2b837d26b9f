/*
 * Reads a JSON list into an array or collection and writes it back entry by entry. The class to
 * create is settled once per form, and Read then takes one of three paths. Arrays and IList
 * classes are complete when Read returns, whereas other collections are filled by a callback
 * handed to the reader.
 */
using System.Collections;
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>A list, array or set. Null entries are kept.</summary>
internal sealed class ListForm(Type type, Type element) : AuthoredForm
{
    /// <summary>
    /// An interface can't be instantiated, so set interfaces become a HashSet and others, such as
    /// IReadOnlyList, a List.
    /// </summary>
    private readonly Type concrete = !type.IsInterface || type.IsArray ? type
        : AuthoredForms.ArgumentsOf(type, typeof(ISet<>)) != null || AuthoredForms.ArgumentsOf(type, typeof(IReadOnlySet<>)) != null
            ? typeof(HashSet<>).MakeGenericType(element)
            : typeof(List<>).MakeGenericType(element);

    public override object? Read(AuthoredToken token, AuthoredReader reader)
    {
        if (!token.IsList)
            return reader.Problem(token, $"expected a list, not {token}");

        if (concrete.IsArray)
        {
            var entries = token.Children.ToArray();
            var array = Array.CreateInstance(element, entries.Length);
            // Positions are kept: SetValue turns null into the default of a value type. [1, "x",
            // 3] gives 1, 0, 3 in an int array, but 1, 3 in a list of int.
            for (var i = 0; i < entries.Length; i++)
                array.SetValue(reader.Read(entries[i], element), i);
            return array;
        }

        var made = Activator.CreateInstance(concrete, nonPublic: true)!;
        if (made is IList list)
        {
            foreach (var entry in token.Children)
            {
                var value = reader.Read(entry, element);
                // A broken entry of a number list has been reported already.
                if (value != null || !element.IsValueType || Nullable.GetUnderlyingType(element) != null)
                    list.Add(value);
            }
            return list;
        }

        // A set hashes its entries, so they must be filled before they are added.
        var values = token.Children.Select(entry => reader.Read(entry, element)).ToArray();
        // The class is only known at run time, so Add is looked up on the interface. A set ignores
        // a repeated entry.
        var add = typeof(ICollection<>).MakeGenericType(element).GetMethod("Add")!;
        reader.WhenAllAreFilled(token, () =>
        {
            foreach (var value in values)
                add.Invoke(made, [value]);
        });
        return made;
    }

    public override JToken Write(object value, AuthoredWriter writer) =>
        new JArray(((IEnumerable)value).Cast<object?>().Select(entry => writer.Write(entry, element)));
}
