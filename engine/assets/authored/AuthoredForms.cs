/*
 * Maps a type to the object that reads and writes its values. Of answers from a shared cache,
 * which starts with the leaf forms, and lets Make choose at a type's first request. Make tests
 * special kinds before general ones, so the order of its tests decides for a type that fits
 * several. A type that passes no test gets an ObjectForm.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>Chooses the form of a type.</summary>
internal static class AuthoredForms
{
    private static readonly ConcurrentDictionary<Type, AuthoredForm> all = new(LeafForm.All);

    public static AuthoredForm Of(Type type) => all.GetOrAdd(type, Make);

    /// <summary>The element type when the type is, or implements, this generic interface.</summary>
    public static Type[]? ArgumentsOf(Type type, Type genericInterface) =>
        type.GetInterfaces().Prepend(type).FirstOrDefault(i => i.IsGenericType && i.GetGenericTypeDefinition() == genericInterface)?.GetGenericArguments();

    private static AuthoredForm Make(Type type)
    {
        // A nullable type shares its inner type's form, because the reader and writer deal with
        // null before they call a form.
        if (Nullable.GetUnderlyingType(type) is { } inner)
            return Of(inner);
        if (type.IsEnum)
            return new EnumForm(type);
        if (typeof(EngineObject).IsAssignableFrom(type))
            return new AssetForm(type);
        if (typeof(IAssetReference).IsAssignableFrom(type))
            return new AssetReferenceForm(type);
        if (typeof(Delegate).IsAssignableFrom(type))
            return new MethodForm(type);
        if (type == typeof(Curve))
            return new CurveForm();
        if (type == typeof(BoundEvent) || (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(BoundEvent<>)))
            return new EventForm(type);
        if (typeof(ITuple).IsAssignableFrom(type) && type.IsValueType)
            return new TupleForm(type);
        // A collection that converts itself is stored by its fields.
        if (typeof(IAuthoredCallbacks).IsAssignableFrom(type))
            return new ObjectForm(type);
        // Must come before the list test: a Dictionary is also a collection of key-value pairs and
        // would become a list there.
        if ((ArgumentsOf(type, typeof(IDictionary<,>)) ?? ArgumentsOf(type, typeof(IReadOnlyDictionary<,>))) is [var key, var value])
            return new MapForm(type, key, value);
        // Being enumerable is not enough for a class: it must also be a collection. IReadOnlyList
        // passes as an interface.
        if (ArgumentsOf(type, typeof(IEnumerable<>)) is [var element] && (type.IsArray || type.IsInterface || typeof(IList).IsAssignableFrom(type)
            || ArgumentsOf(type, typeof(ICollection<>)) != null))
            return new ListForm(type, element);
        return new ObjectForm(type);
    }
}
