/*
 * Turns a stored name into a value of EnumType on the first GetParameterAsync and keeps the
 * result. Setting EnumType drops that result, so the next read parses Value against the new type.
 */
namespace Trailvex.Client.Utility;

/// <summary>A value of an enumeration, stored by its name; an unknown name gives the enumeration's first value.</summary>
public class ConfiguredAnyActionParam_Enum : BaseConfiguredAnyActionParam<string>
{
    public string? Value;
    public string nameOfEnumType = "";

    private Type? enumType;
    private Lazy<object?>? lazyEnumValue;

    /// <summary>Null when <see cref="nameOfEnumType"/> names no enumeration.</summary>
    public Type? EnumType
    {
        get
        {
            enumType ??= AnyActionBase.ResolveTypeFromAssemblyQualifiedName(nameOfEnumType);
            // InvalidType, cached for a name that can't be resolved, is no enumeration and so
            // gives null here too.
            return enumType is { IsEnum: true } ? enumType : null;
        }
        set
        {
            lazyEnumValue = null;
            enumType = value;
            nameOfEnumType = value?.AssemblyQualifiedName ?? "";
        }
    }

    /// <summary>
    /// Replaces the base's string: the name is only the stored form, and the method receives the
    /// enumeration value.
    /// </summary>
    public override Type ParameterType => EnumType ?? typeof(object);

    /// <summary>
    /// GetValues sorts by unsigned size, not by declaration: with members -1, 0 and 1, the first is
    /// 0.
    /// </summary>
    public static object GetDefaultValueForEnumType(Type enumType) =>
        Enum.GetValues(enumType) is { Length: > 0 } values ? values.GetValue(0)! : Enum.ToObject(enumType, 0);

    public override FrameTask<object?> GetParameterAsync(object? provided)
    {
        lazyEnumValue ??= CreateLazyEnumValue();
        return FrameTask<object?>.FromResult(lazyEnumValue.Value);
    }

    /// <summary>
    /// Names are case-sensitive, and numeric text is accepted too, even for a number that no member
    /// has.
    /// </summary>
    public Lazy<object?> CreateLazyEnumValue() => new(() =>
        EnumType is not { } type ? null
        : Enum.TryParse(type, Value, out var value) ? value
        : GetDefaultValueForEnumType(type));
}
