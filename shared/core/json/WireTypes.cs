/*
 * Computes which types the binder accepts as tags, by walking the object graph that the records
 * declare. Collect indexes the shared assembly's types by supertype, then passes each record to
 * Add. Add and AddDeclared call each other: Add stores a type and follows its written members, and
 * AddDeclared also brings in the subtypes of a member's type. The two sets end the recursion where
 * types refer to each other.
 */
using System.Reflection;
using Newtonsoft.Json;

namespace OskelShared.Package.Utils;

/// <summary>
/// The closed set of types that a message may name: the records, and whatever their written members declare, with its
/// subclasses. A member of type <see cref="object"/> adds nothing.
/// </summary>
internal sealed class WireTypes
{
    private static readonly Assembly sharedModule = typeof(BaseJsonObject).Assembly;

    /// <summary>
    /// Types already followed as a member's type, subtypes included. Kept apart from the found
    /// ones, because a record added directly hasn't had its subtypes followed yet.
    /// </summary>
    private readonly HashSet<Type> declared = [];
    private readonly HashSet<Type> found = [];
    /// <summary>
    /// A type without subtypes gives an empty sequence, so no check is needed before the loop.
    /// </summary>
    private readonly ILookup<Type, Type> subtypes;

    private WireTypes(IEnumerable<Type> model) =>
        subtypes = model.SelectMany(SupertypesOf, (type, supertype) => (type, supertype)).ToLookup(entry => entry.supertype, entry => entry.type);

    public static IReadOnlySet<Type> Collect()
    {
        // Open generic types are left out, since no object has such a type.
        var records = GameAssemblies.SubclassesOf(typeof(BaseJsonObject)).Where(type => !type.ContainsGenericParameters).ToList();
        var types = new WireTypes(GameAssemblies.TypesIn(sharedModule).Where(type => !type.ContainsGenericParameters));
        records.ForEach(types.Add);
        // The result wrappers go in directly, so their own members aren't followed.
        types.found.UnionWith(records.Select(record => typeof(ServerCommandResult<>).MakeGenericType(record)));
        return types.found;
    }

    private static IEnumerable<Type> SupertypesOf(Type type)
    {
        // The climb ends at the first base class outside the shared assembly.
        for (var supertype = type.BaseType; supertype?.Assembly == sharedModule; supertype = supertype.BaseType)
            yield return supertype;
        foreach (var contract in type.GetInterfaces().Where(contract => contract.Assembly == sharedModule))
            yield return contract;
    }

    private static IEnumerable<Type> WrittenMembersOf(Type type)
    {
        const BindingFlags all = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        // A class doesn't list the private fields of its base classes.
        var fields = SupertypesOf(type).Append(type).SelectMany(owner => owner.GetFields(all)).Where(field => IsWritten(field, field.IsPublic));
        var properties = type.GetProperties(all).Where(property => IsWritten(property, property.GetMethod?.IsPublic == true));
        return fields.Select(field => field.FieldType).Concat(properties.Select(property => property.PropertyType));

        // A public member counts unless it is ignored, a non-public one only if marked with
        // JsonProperty. For a property the getter decides.
        static bool IsWritten(MemberInfo member, bool isPublic) =>
            isPublic ? !Attribute.IsDefined(member, typeof(JsonIgnoreAttribute)) : member.IsDefined(typeof(JsonPropertyAttribute));
    }

    private void AddDeclared(Type type)
    {
        if (!declared.Add(type))
            return;
        // An array gets no entry of its own; only its element type is followed.
        if (type.HasElementType)
            AddDeclared(type.GetElementType()!);
        else
            Add(type);
        // A member can hold a subclass of its declared type, whose tag must then be known. This
        // also covers abstract classes and interfaces, which Add doesn't store.
        foreach (var subtype in subtypes[type])
            Add(subtype);
    }

    private void Add(Type type)
    {
        if (type == typeof(object) || type.IsAssignableTo(typeof(Delegate)))
            return;
        // The members of platform types are not walked, only their generic arguments.
        if (type.Namespace?.StartsWith("System", StringComparison.Ordinal) == true)
            AddPlatformType(type);
        else if (!type.IsAbstract && !type.IsEnum && found.Add(type))
            foreach (var member in WrittenMembersOf(type))
                AddDeclared(member);
    }

    /// <summary>Of the platform's types only maps, pairs and tuples are written as objects, and so carry a tag.</summary>
    private void AddPlatformType(Type type)
    {
        if (!type.IsGenericType)
            return;
        var (definition, arguments) = (type.GetGenericTypeDefinition(), type.GetGenericArguments());
        // An interface can't be instantiated, so the concrete Dictionary with the same arguments
        // stands in for it.
        if (definition == typeof(IDictionary<,>) || definition == typeof(IReadOnlyDictionary<,>))
            found.Add(typeof(Dictionary<,>).MakeGenericType(arguments));
        else if (definition == typeof(Dictionary<,>) || (type.IsValueType && definition != typeof(Nullable<>)))
            found.Add(type);
        // Runs for collections without an entry too: a list of records adds no list type, but its
        // record type is followed.
        foreach (var argument in arguments)
            AddDeclared(argument);
    }
}
