/*
 * Finds the translator for a value's exact type and lets it read or write one id of a container.
 * Reads take the type from the default or the type parameter and fall back to the default when
 * nothing readable is stored. Writes take it from the value and throw when no translator fits. A
 * number can be read as another numeric kind, but that moves the entry between the integer and
 * decimal maps, so a read can change the container.
 */
namespace OskelShared.Package.Utils;

/// <summary>Reads and writes a container's entries as values of the rules engine.</summary>
public static class SerializableValueContainerTranslatorExtensions
{
    /// <summary>
    /// NullValue stores nothing: writing it only erases the id, and reading it succeeds for any id.
    /// Time spans are read from the decimals as seconds, dates from the integers as Unix seconds.
    /// The maps do not record the value class, so the type the caller asks for decides how an entry
    /// is understood. This array must stay above the two members built from it, because static
    /// initializers run in textual order.
    /// </summary>
    private static readonly ITranslator[] inOrder =
    [
        new PrimitiveTranslator<NullValue>((_, _) => NullValue.Instance, (_, _, _) => { }),
        new PrimitiveTranslator<BooleanValue>(
            (container, id) => container.BooleanValues.TryGetValue(id, out var flag) ? new BooleanValue(flag) : null,
            (container, id, value) => container.BooleanValues[id] = value.Value),
        new PrimitiveTranslator<IntValue>(
            ReadInt,
            (container, id, value) => container.IntegerValues[id] = value.Value),
        new PrimitiveTranslator<FloatValue>(
            (container, id) => container.ReadDecimal(id) is { } number ? new FloatValue((float)number) : null,
            (container, id, value) => container.DecimalValues[id] = value.Value),
        new PrimitiveTranslator<DoubleValue>(
            (container, id) => container.ReadDecimal(id) is { } number ? new DoubleValue(number) : null,
            (container, id, value) => container.DecimalValues[id] = value.Value),
        new PrimitiveTranslator<TimeSpanValue>(
            (container, id) => container.ReadDecimal(id) is { } seconds ? new TimeSpanValue(Durations.FromSeconds(seconds)) : null,
            (container, id, value) => container.DecimalValues[id] = value.AsDouble()),
        new PrimitiveTranslator<DateTimeUtcValue>(
            (container, id) => container.ReadInteger(id) is { } seconds ? new DateTimeUtcValue(DateTimeOffset.FromUnixTimeSeconds(seconds)) : null,
            (container, id, value) => container.IntegerValues[id] = value.AsLong()),
        new PrimitiveTranslator<StringValue>(
            (container, id) => container.StringValues.TryGetValue(id, out var text) ? new StringValue(text) : null,
            (container, id, value) => container.StringValues[id] = value.Value),
        new GameDataTranslator<Gear, GearValue>(content => new GearValue(content), value => value.TheValue),
        new GameDataTranslator<Skill, SkillValue>(content => new SkillValue(content), value => value.TheValue),
        new GameDataTranslator<BaseItem, ItemValue>(content => new ItemValue(content), value => value.TheValue),
        new GameDataTranslator<VirtualCurrency, VirtualCurrencyValue>(content => new VirtualCurrencyValue(content), value => value.TheValue),
        new GameDataTranslator<Role, RoleValue>(content => new RoleValue(content), value => value.TheValue),
        new GameDataTranslator<EnemyNpc, EnemyNpcValue>(content => new EnemyNpcValue(content), value => value.TheValue),
        new GameDataTranslator<ContentDefinition, ContentDefinitionValue>(content => new ContentDefinitionValue(content), value => value.TheValue),
        new GameDataTranslator<GameEventTask, GameEventTaskValue>(content => new GameEventTaskValue(content), value => value.TheValue),
    ];

    /// <summary>
    /// Two entries for the same type would make ToDictionary throw while this class is initialized.
    /// </summary>
    private static readonly Dictionary<Type, ITranslator> Translators = inOrder.ToDictionary(translator => translator.TranslatedType);

    /// <summary>The classes of values that a container can hold.</summary>
    public static IReadOnlyList<Type> EternalTranslatableValueTypes { get; } = [.. inOrder.Select(translator => translator.TranslatedType)];

    /// <summary>The value under the id, read as the type of the default; the default when the id is missing.</summary>
    public static bool TryGetValue(this SerializableValueContainer container, string id, IValue defaultValue, out IValue value) =>
        container.TryGetValue(id, defaultValue, out value, null);

    /// <summary>
    /// The caller's translators serve only types without a built-in one. A type without any
    /// translator is no error here: it gives the default and false, just like a missing id.
    /// </summary>
    public static bool TryGetValue(
        this SerializableValueContainer container,
        string id,
        IValue defaultValue,
        out IValue value,
        ITranslator? externalTranslator,
        params ITranslator[]? otherExternalTranslators)
    {
        var read = FindTranslator(defaultValue.GetType(), externalTranslator, otherExternalTranslators)?.ReadValue(container, id);
        value = read ?? defaultValue;
        return read is not null;
    }

    /// <summary>The variable's value, read as a <typeparamref name="TiValue"/>.</summary>
    public static bool TryGetValue<TiValue>(
        this SerializableValueContainer container, VariableDefinition variable, TiValue defaultValue, out TiValue value) where TiValue : class?, IValue?
    {
        // The type parameter picks the translator, not the default's runtime type, so the default
        // may be null. An interface such as IValue matches no built-in translator and gives the
        // default.
        var read = FindTranslator(typeof(TiValue))?.ReadValue(container, variable.Id) as TiValue;
        value = read ?? defaultValue;
        return read is not null;
    }

    public static IValue GetOrDefaultValue(this SerializableValueContainer container, string id, IValue defaultValue)
    {
        container.TryGetValue(id, defaultValue, out var value);
        return value;
    }

    /// <summary>
    /// The cast holds because the entry is read as the runtime type of the default, which is a
    /// TiValue.
    /// </summary>
    public static TiValue GetOrDefaultValue<TiValue>(this SerializableValueContainer container, string id, TiValue defaultValue) where TiValue : IValue =>
        (TiValue)container.GetOrDefaultValue(id, (IValue)defaultValue);

    /// <summary>
    /// The runtime type must match exactly, so a subclass of a supported value class is refused.
    /// </summary>
    public static void WriteValue(this SerializableValueContainer container, string id, IValue valueToWrite)
    {
        // Throws before the container is touched, so the old entry survives an unsupported value.
        var translator = FindTranslator(valueToWrite.GetType())
            ?? throw new NotSupportedException($"Value of tyoe {valueToWrite.GetType().Name} is not supported.");
        translator.WriteValue(container, id, valueToWrite);
    }

    /// <summary>
    /// Adds the caller's translators for types that have no built-in one; they cannot replace a
    /// built-in translator.
    /// </summary>
    public static void WriteValue(
        this SerializableValueContainer container,
        string id,
        IValue valueToWrite,
        ITranslator? externalTranslator,
        params ITranslator[]? otherExternalTranslators)
    {
        var translator = FindTranslator(valueToWrite.GetType(), externalTranslator, otherExternalTranslators)
            ?? throw new NotSupportedException($"Value of type {valueToWrite.GetType().Name} is not supported.");
        translator.WriteValue(container, id, valueToWrite);
    }

    /// <summary>The translator for exactly this type: the built-in one, else the first of the caller's.</summary>
    public static ITranslator? FindTranslator(
        Type valueType, ITranslator? externalTranslator = null, params ITranslator[]? otherExternalTranslators) =>
        Translators.GetValueOrDefault(valueType)
        ?? (externalTranslator?.TranslatedType == valueType ? externalTranslator : null)
        ?? otherExternalTranslators?.FirstOrDefault(translator => translator.TranslatedType == valueType);

    /// <summary>
    /// The decimal has to be looked up before ReadInteger runs, because that call erases it and
    /// leaves only the converted integer.
    /// </summary>
    private static IntValue? ReadInt(SerializableValueContainer container, string id)
    {
        // A decimal is clamped to the integer range; a stored integer that is too large loses its high bits.
        var moved = container.IntegerValues.ContainsKey(id) ? null : Find(container.DecimalValues, id);
        if (container.ReadInteger(id) is not { } integer)
            return null;
        // 4294967297 stored as an integer gives 1, its low 32 bits.
        return new IntValue(moved is { } number ? NumberConversions.ToInt32(number) : unchecked((int)integer));
    }

    /// <summary>Moves the number to the integers when the decimals hold it.</summary>
    private static long? ReadInteger(this SerializableValueContainer container, string id)
    {
        // An entry that is already an integer is returned without changing the container.
        if (Find(container.IntegerValues, id) is { } integer)
            return integer;
        if (Find(container.DecimalValues, id) is not { } number)
            return null;

        // Erasing first keeps the id in one map. Any fraction is lost for good, because a later
        // read as a decimal finds only the integer.
        container.EraseValue(id);
        return container.IntegerValues[id] = NumberConversions.ToInt64(number);
    }

    /// <summary>Moves the number to the decimals when the integers hold it.</summary>
    private static double? ReadDecimal(this SerializableValueContainer container, string id)
    {
        // Checked first, so a stored decimal is returned unchanged and nothing is moved.
        if (Find(container.DecimalValues, id) is { } number)
            return number;
        if (Find(container.IntegerValues, id) is not { } integer)
            return null;

        // A 3 stored as an integer and read as a FloatValue ends up as 3.0 in the decimals, and
        // the integer entry is gone.
        container.EraseValue(id);
        // The conversion to double is exact up to 2^53; larger integers may be rounded.
        return container.DecimalValues[id] = integer;
    }

    /// <summary>
    /// Null means missing, so a stored 0 counts as found. The out value alone would be 0 in both
    /// cases.
    /// </summary>
    private static T? Find<T>(Dictionary<string, T> map, string id) where T : struct => map.TryGetValue(id, out var value) ? value : null;
}
