/*
 * Finds classes by reflection and filters them for editors and checks. The value lists are built
 * once, on first use, and derive from one another: all value types first, then the concrete ones
 * and those that are not event parameters. Questions about provided values walk the generic IValue
 * interfaces and turn the types found into placeable classes. Triggers and conditions have their
 * own search, cached for each interface.
 */
namespace OskelShared.Package.Core;

/// <summary>Answers which classes of the rules engine fit where. Content editors and checks ask it.</summary>
public static class GameDataTypes
{
    /// <summary>
    /// Keyed by the interface asked for. An entry is never refreshed, so assemblies are scanned
    /// once per interface.
    /// </summary>
    private static readonly Dictionary<Type, IReadOnlyList<Type>> TriggerAndConditionTypesMap = [];

    /// <summary>
    /// Reflection reports interfaces as abstract, so the second test lets them back in while
    /// abstract classes stay out. GetValueTypesOfBaseType removes the interfaces again.
    /// </summary>
    private static readonly Lazy<IReadOnlyList<Type>> AllValueTypes = new(() =>
    [
        .. typeof(IValue).Assembly.GetTypes()
            .Where(type => type.IsAssignableTo(typeof(IValue)) && (!type.IsAbstract || type.IsInterface))
            .Except(ContextValueTypes),
    ]);

    /// <summary>
    /// The attribute must stand on the type itself, because inheritance is switched off here. The
    /// context types are added back without needing it, as AllValueTypes leaves them out.
    /// </summary>
    private static readonly Lazy<HashSet<Type>> AllConcreteValueTypes = new(() =>
        [.. AllValueTypes.Value.Where(type => type.IsDefined(typeof(ConcreteValueTypeAttribute), false)), .. ContextValueTypes]);

    /// <summary>
    /// Unlike the search above, this one also heeds an inheritable attribute on a base class, so
    /// subclasses of an event parameter are excluded too.
    /// </summary>
    private static readonly Lazy<IReadOnlyList<Type>> NonEventParamValueTypes = new(() =>
        [.. AllValueTypes.Value.Where(type => !type.IsDefined(typeof(EventParameterAttribute), true))]);

    /// <summary>Variables may hold these, but no author can place one.</summary>
    private static IEnumerable<Type> ContextValueTypes => [typeof(CharacterContextValue), typeof(GameEventTaskContextValue)];

    /// <summary>The kinds of values that a variable may start with.</summary>
    public static IReadOnlySet<Type> GetAllConcreteValueTypes(bool includeAbstract) =>
        includeAbstract ? AllConcreteValueTypes.Value : AllConcreteValueTypes.Value.Where(type => !type.IsAbstract).ToHashSet();

    public static HashSet<Type> GetTypesProvidedByValueType(Type valueType) => [.. EnumerateAllProvidedValueTypes(valueType)];

    /// <summary>The classes that a value of this class may turn out to be once it is provided.</summary>
    public static IEnumerable<Type> EnumerateAllProvidedValueTypes(Type valueType)
    {
        // A concrete value provides just itself, so no search is needed.
        if (valueType.IsAssignableTo(typeof(IConcreteValue)))
            return [valueType];

        // The set holds the starting type and everything reached from it. Two of its members may
        // share an implementing class, hence the Distinct.
        var provided = new HashSet<Type>();
        Collect(valueType, provided);
        return provided.SelectMany(GetValueTypesOfBaseType).Distinct();
    }

    /// <summary>The classes that an author can place where this type is expected.</summary>
    public static IEnumerable<Type> GetValueTypesOfBaseType(Type baseType) =>
        NonEventParamValueTypes.Value.Where(type => !type.IsAbstract && type.IsAssignableTo(baseType));

    public static IEnumerable<Type> GetAllowedTriggerOrConditionTypes<T>() => GetAllowedTriggerOrConditionTypes(typeof(T));

    public static IEnumerable<Type> GetAllowedTriggerOrConditionTypes(Type interfaceType)
    {
        if (!TriggerAndConditionTypesMap.TryGetValue(interfaceType, out var types))
        {
            // Looks just in the assembly that declares the interface, so implementations elsewhere
            // are not found. The multi-triggers are left out along with their subclasses.
            types =
            [
                .. interfaceType.Assembly.GetTypes().Where(type =>
                    type is { IsClass: true, IsAbstract: false }
                    && type.IsAssignableTo(interfaceType)
                    && !type.IsAssignableTo(typeof(MultiTrigger))
                    && !type.IsAssignableTo(typeof(GenericMultiTrigger))),
            ];
            TriggerAndConditionTypesMap[interfaceType] = types;
        }

        return types;
    }

    private static void Collect(Type valueType, HashSet<Type> provided)
    {
        // Add returns false for a type already seen, which ends the recursion when value types
        // refer to each other. A concrete type is recorded but not followed further.
        if (!provided.Add(valueType) || valueType.IsAssignableTo(typeof(IConcreteValue)))
            return;

        foreach (var declared in valueType.GetInterfaces())
        {
            // The second type argument is the provided type: a class that implements IValue<A, B>
            // leads to B. Inherited interfaces are covered as well, because GetInterfaces lists
            // them.
            if (declared.IsGenericType && declared.GetGenericTypeDefinition() == typeof(IValue<,>))
                Collect(declared.GenericTypeArguments[1], provided);
        }
    }
}
