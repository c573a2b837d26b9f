/*
 * Builds sample objects by reflection, for any type that records are made of. The public Make
 * starts at depth 0, and the private one picks a value by type or recurses through list items, map
 * entries, constructor arguments and public members, one level deeper each time. Numbers, texts
 * and times come from a shared counter, so they differ within one filler and depend on the order
 * of the calls.
 */
using System.Reflection;
using Newtonsoft.Json;

namespace OskelShared.Tests;

/// <summary>Creates records with a distinct, non-default value in every member.</summary>
public sealed class RecordFiller
{
    /// <summary>
    /// Ends the recursion for types that contain themselves. A record at depth 7 is still built and
    /// one at depth 8 becomes null, while simple values are made at any depth.
    /// </summary>
    private const int DeepestRecord = 7;

    /// <summary>
    /// Goes up on each private Make call, also for containers, so the values used have gaps.
    /// </summary>
    private int next;

    public object Make(Type type) => Make(type, 0) ?? throw new InvalidOperationException($"No sample of {type}.");

    private object? Make(Type type, int depth)
    {
        next++;
        // An optional value is treated as its plain type, so it is filled and not left null.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(object) || type == typeof(string))
            return $"text {next}";
        if (type == typeof(bool))
            return true;
        // GetValues sorts by unsigned value, so the last one is not zero unless zero is all there
        // is.
        if (type.IsEnum)
            return Enum.GetValues(type).Cast<object>().Last();
        // Throws an OverflowException when the counter no longer fits, for a byte above 255.
        if (type.IsPrimitive)
            return Convert.ChangeType(next, type);
        // At 5 this is 5005 ms, so seconds and milliseconds are both set.
        if (type == typeof(TimeSpan))
            return TimeSpan.FromMilliseconds(next * 1001);
        if (type == typeof(DateTimeOffset))
            return DateTimeOffset.UnixEpoch.AddHours(next);
        if (type == typeof(IValue))
            return new IntValue(next);
        // Only the type is replaced here; the object is built further down like any other record.
        if (type == typeof(IEffectContext))
            type = typeof(HealthChangeModifierContext);
        if (type.IsArray)
            return MakeList(type.GetElementType()!, depth, (Array array) => array);
        if (type.IsGenericType && type.GetGenericTypeDefinition() is var kind)
        {
            if (kind == typeof(List<>) || kind == typeof(IEnumerable<>) || kind == typeof(IReadOnlyList<>))
                return MakeList(
                    type.GenericTypeArguments[0],
                    depth,
                    array => Activator.CreateInstance(typeof(List<>).MakeGenericType(type.GenericTypeArguments), array)!);
            if (kind == typeof(HashSet<>))
                return MakeList(type.GenericTypeArguments[0], depth, array => Activator.CreateInstance(type, array)!);
            if (kind == typeof(Dictionary<,>))
                return MakeMap(type, depth);
        }

        if (depth > DeepestRecord)
            return null;
        // Holds for interfaces too.
        if (type.IsAbstract)
            type = ConcreteKindOf(type);
        // Content gets an id and nothing else, which keeps the filler from walking through its
        // members.
        if (type.IsAssignableTo(typeof(GameData)))
            return MakeContent(type);
        return Fill(Construct(type, depth), depth);
    }

    /// <summary>
    /// Looks in the assembly of the type itself and takes the first class that fits, so the choice
    /// follows the order of GetTypes.
    /// </summary>
    private static Type ConcreteKindOf(Type type) =>
        type.Assembly.GetTypes().FirstOrDefault(candidate => candidate is { IsAbstract: false, IsGenericType: false } && candidate.IsAssignableTo(type))
        ?? throw new InvalidOperationException($"No class is a {type}.");

    private object MakeContent(Type type)
    {
        var content = (GameData)Activator.CreateInstance(type, true)!;
        content.Id = $"content {next}";
        return content;
    }

    private object MakeList(Type element, int depth, Func<Array, object> toList)
    {
        object?[] items = [Make(element, depth + 1), Make(element, depth + 1)];
        // Items beyond the depth limit are null and dropped, so a list of records at depth 7 comes
        // out empty.
        items = [.. items.Where(item => item is not null)];
        var array = Array.CreateInstance(element, items.Length);
        items.CopyTo(array, 0);
        return toList(array);
    }

    private object MakeMap(Type type, int depth)
    {
        var map = (System.Collections.IDictionary)Activator.CreateInstance(type)!;
        // The value is made first: if it is null because of the depth limit, the map stays empty
        // and no key is made.
        if (Make(type.GenericTypeArguments[1], depth + 1) is { } value)
            map[Make(type.GenericTypeArguments[0], depth + 1)!] = value;
        return map;
    }

    private object Construct(Type type, int depth)
    {
        // The implicit constructor of a struct is not listed by reflection, so there would be
        // nothing to invoke below.
        if (type.IsValueType && type.GetConstructors().Length == 0)
            return Activator.CreateInstance(type)!;

        var all = type.GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
        // A constructor marked for JSON wins; otherwise the one with the fewest parameters is
        // used, even if it is not public.
        var constructor = all.FirstOrDefault(candidate => candidate.IsDefined(typeof(JsonConstructorAttribute)))
            ?? all.MinBy(candidate => candidate.GetParameters().Length)!;
        return constructor.Invoke([.. constructor.GetParameters().Select(parameter => Make(parameter.ParameterType, depth + 1))]);
    }

    private object Fill(object record, int depth)
    {
        foreach (var property in record.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public))
        {
            // Setters marked init count as public and are used too. Indexers are skipped, since
            // they need an argument.
            if (property.SetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0 && IsWritten(property))
                property.SetValue(record, Make(property.PropertyType, depth + 1));
        }

        foreach (var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            if (!field.IsInitOnly && IsWritten(field))
                field.SetValue(record, Make(field.FieldType, depth + 1));
        }

        // A struct arrives boxed and is changed inside its box, so this same object must be handed
        // back.
        return record;
    }

    /// <summary>
    /// Members that are ignored in JSON or obsolete keep what the constructor gave them.
    /// </summary>
    private static bool IsWritten(MemberInfo member) => !member.IsDefined(typeof(JsonIgnoreAttribute), true) && !member.IsDefined(typeof(ObsoleteAttribute));
}
