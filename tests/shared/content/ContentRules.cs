/*
 * Walks an asset's object graph by reflection and collects problems as text with the path to each.
 * Check starts the walk, CheckFields goes through an object's authored fields, and CheckItem
 * judges each entry and descends into it through CheckFields again. The context type and the
 * parameters set so far are handed down with each step. The visited objects are kept across calls
 * of Check, while the problem list starts anew each time.
 */
using System.Collections;
using System.Reflection;

namespace OskelShared.Tests;

/// <summary>
/// Walks all authored content and reports each value, condition or trigger that is used in an unsupported context, has the wrong type or reads a parameter
/// that is never set there, and each list that is too short or too long.
/// </summary>
internal sealed class ContentRules
{
    /// <summary>
    /// Open generic types; Serves closes them with the context at hand, for example to
    /// IValue&lt;SkillContext&gt;.
    /// </summary>
    private static readonly Type[] ruleTypes = [typeof(IValue<>), typeof(ICondition<>), typeof(ITrigger<>)];

    /// <summary>
    /// Compares by reference, so equal but separate objects are both walked, while cycles end.
    /// </summary>
    private readonly HashSet<object> visited = new(ReferenceEqualityComparer.Instance);
    private readonly List<string> problems = [];

    /// <summary>Every type that the walk has visited.</summary>
    public HashSet<Type> UsedTypes { get; } = [];

    /// <summary>
    /// The result is a copy because the next call clears the list. An object that an earlier call
    /// has walked is skipped, so checking the same asset twice on one instance yields nothing the
    /// second time.
    /// </summary>
    public IReadOnlyList<string> Check(GameData content)
    {
        problems.Clear();
        CheckFields(content, null, [], content.AssetId);
        return [.. problems];
    }

    private void CheckFields(object owner, Type? context, Type[] parameters, string path)
    {
        if (!visited.Add(owner))
            return;
        UsedTypes.Add(owner.GetType());
        // A context declared on the object's type replaces the one handed down.
        context = ContextOf(owner.GetType(), context);
        // A reward inside a battle is given to a character, so its rules are checked against the
        // character context instead of the skill's or objective's.
        if (owner is BaseReward && IsPartOfBattle(context))
            context = typeof(ICharacterContext);

        foreach (var field in AuthoredFields(owner.GetType()))
        {
            var here = $"{path}.{field.Name}";
            var value = field.GetValue(owner);
            CheckLength(field, value, here);
            // A parameter type named on the field becomes available to the field's value and
            // everything below it. The new array leaves the sibling fields without it.
            Type[] set = [.. parameters, .. WantedTypes(field).Where(IsParameter)];
            foreach (var (item, place) in ItemsOf(value, here))
                CheckItem(item, field, ContextOf(field, context), set, place);
        }
    }

    private void CheckItem(object item, FieldInfo field, Type? context, Type[] parameters, string path)
    {
        // The "or" belongs to the type pattern, so the null check applies to all three kinds.
        // Without a known context an item is not judged, but it is still walked.
        if (context is not null && item is IValue or ICondition or ITrigger)
        {
            if (!Serves(item, context!))
                problems.Add($"{path}: {item.GetType().Name} doesn't serve {context!.Name}");
            else if (item is IValue value && !Fits(value, field))
                problems.Add($"{path}: {item.GetType().Name} gives something else");
            else if (IsParameter(item.GetType()) && !parameters.Contains(item.GetType()))
                problems.Add($"{path}: nobody sets {item.GetType().Name} here");
        }
        // Engine objects and types from other assemblies, such as numbers and dates, are not
        // walked into.
        if (item is not EngineObject && item.GetType().Assembly == typeof(GameData).Assembly)
            CheckFields(item, context, parameters, path);
    }

    private void CheckLength(FieldInfo field, object? value, string path)
    {
        // A null list passes; only lists that exist are measured, with both limits included.
        if (field.GetCustomAttribute<CollectionLengthAttribute>() is not { } limits || value is not IList list)
            return;
        if (list.Count < limits.MinCount || list.Count > limits.MaxCount)
            problems.Add($"{path}: {list.Count} entries");
        if (!limits.AllowNullElements && list.Contains(null))
            problems.Add($"{path}: an empty entry");
    }

    private static bool Serves(object rule, Type context) =>
        ruleTypes.Any(type => type.MakeGenericType(context).IsInstanceOfType(rule))
        || rule is CommentTrigger;

    /// <summary>Whether a value has a type that the field accepts. A variable has its definition's type; a conditional or random value may have any.</summary>
    private static bool Fits(IValue value, FieldInfo field)
    {
        // Parameter types on a field state what is set there, not what it accepts. A field that
        // names nothing else takes any value.
        Type[] wanted = [.. WantedTypes(field).Where(type => !IsParameter(type))];
        if (wanted.Length == 0 || value is NullValue or ConditionalValueProvider or RandomPick or ValueBasedOnGearLevel or CustomActionParameterValue)
            return true;

        var given = value is VariableCurrentValue { Variable: { } variable }
            ? [variable.VariableBaseType]
            : GameDataTypes.GetTypesProvidedByValueType(value.GetType());
        // One match is enough: any type the value provides may be assignable to any type the field
        // wants.
        return given.Any(type => wanted.Any(type.IsAssignableTo));
    }

    private static IEnumerable<Type> WantedTypes(FieldInfo field) =>
        field.GetCustomAttributes<ValueTypeAttribute>().Select(type => type.BaseValueType).OfType<Type>();

    /// <summary>
    /// Only a direct subclass of ParameterValue&lt;&gt; counts, since just the immediate base type
    /// is inspected.
    /// </summary>
    private static bool IsParameter(Type type) =>
        type.BaseType is { IsGenericType: true } parent && parent.GetGenericTypeDefinition() == typeof(ParameterValue<>);

    /// <summary>The context type that a member declares, else the outer one. All character contexts, a scripted bot's too, count as one.</summary>
    private static Type? ContextOf(MemberInfo member, Type? outer) => member.GetCustomAttributes<ContextAttribute>().FirstOrDefault()?.ContextType switch
    {
        null => outer,
        var own when own.IsAssignableTo(typeof(ICharacterContext)) => typeof(ICharacterContext),
        var own => own,
    };

    private static bool IsPartOfBattle(Type? context) =>
        context == typeof(SkillContext) || context == typeof(ObjectiveContext) || context == typeof(ExpositionObjectiveContext);

    /// <summary>
    /// List entries are numbered before nulls are dropped, so in [null, x] the path of x ends in
    /// [1]. Map values share the field's path without their key.
    /// </summary>
    private static IEnumerable<(object Item, string Path)> ItemsOf(object? value, string path) => value switch
    {
        null or string => [],
        IDictionary map => map.Values.Cast<object?>().OfType<object>().Select(item => (item, path)),
        IList list => list.Cast<object?>().Select((item, i) => (item!, $"{path}[{i}]")).Where(entry => entry.Item1 is not null),
        _ => [(value, path)],
    };

    private static IEnumerable<FieldInfo> AuthoredFields(Type? type)
    {
        // Climbs the hierarchy one type at a time, because reflection on a derived type leaves out
        // the private fields of its bases. Public fields count unless marked NotAuthored, others
        // only if marked Authored.
        for (; type is not null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (field.IsPublic ? !field.IsDefined(typeof(NotAuthoredAttribute)) : field.IsDefined(typeof(AuthoredAttribute)))
                    yield return field;
    }
}
