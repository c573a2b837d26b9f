/*
 * Defines what a constant parameter offers, its type and its value, and picks the form that stores
 * it. AnyActionParamEntry.CreateDefault calls CreateIfSupported and falls back to a getter when
 * that returns null. The table holds factories rather than instances, so each parameter gets an
 * object of its own and no two share a value.
 */
using System.Numerics;

namespace Trailvex.Client.Utility;

/// <summary>A parameter whose value is a constant authored with the action.</summary>
public abstract class BaseConfiguredAnyActionParam
{
    /// <summary>The forms that are chosen by the exact type of a parameter.</summary>
    public static IReadOnlyDictionary<Type, Func<BaseConfiguredAnyActionParam>> AutoConfigureTypes { get; } =
        new Dictionary<Type, Func<BaseConfiguredAnyActionParam>>
        {
            [typeof(bool)] = () => new ConfiguredAnyActionParam_Bool(),
            [typeof(string)] = () => new ConfiguredAnyActionParam_String(),
            [typeof(byte)] = () => new ConfiguredAnyActionParam_Byte(),
            [typeof(sbyte)] = () => new ConfiguredAnyActionParam_SByte(),
            [typeof(short)] = () => new ConfiguredAnyActionParam_Short(),
            [typeof(ushort)] = () => new ConfiguredAnyActionParam_UShort(),
            [typeof(int)] = () => new ConfiguredAnyActionParam_Int(),
            [typeof(uint)] = () => new ConfiguredAnyActionParam_UInt(),
            [typeof(long)] = () => new ConfiguredAnyActionParam_Long(),
            [typeof(ulong)] = () => new ConfiguredAnyActionParam_ULong(),
            [typeof(float)] = () => new ConfiguredAnyActionParam_Float(),
            [typeof(double)] = () => new ConfiguredAnyActionParam_Double(),
            [typeof(decimal)] = () => new ConfiguredAnyActionParam_Decimal(),
            [typeof(Vector2)] = () => new ConfiguredAnyActionParam_Vector2(),
            [typeof(Vector2Int)] = () => new ConfiguredAnyActionParam_Vector2Int(),
            [typeof(Vector3)] = () => new ConfiguredAnyActionParam_Vector3(),
            [typeof(Vector3Int)] = () => new ConfiguredAnyActionParam_Vector3Int(),
            [typeof(Quaternion)] = () => new ConfiguredAnyActionParam_Quaternion(),
            [typeof(Color)] = () => new ConfiguredAnyActionParam_Color(),
            [typeof(Color32)] = () => new ConfiguredAnyActionParam_Color32(),
        };

    /// <summary>
    /// AnyActionParamEntry compares this with the type that a method's parameter requires, so it
    /// must describe the value handed over, not the form in which it is stored.
    /// </summary>
    public abstract Type ParameterType { get; }

    /// <param name="provided">Ignored: the value is a constant.</param>
    public abstract FrameTask<object?> GetParameterAsync(object? provided);

    /// <summary>An empty value for a parameter of this type; null when the type is not supported.</summary>
    public static BaseConfiguredAnyActionParam? CreateIfSupported(Type paramType)
    {
        // Only the exact type matches: int finds its form, while int? is not in the table, passes
        // the tests below and ends as null.
        if (AutoConfigureTypes.TryGetValue(paramType, out var create))
            return create();
        // An enumeration without members offers nothing to choose, so it falls through to null.
        if (paramType.IsEnum && Enum.GetValues(paramType).Length > 0)
            return new ConfiguredAnyActionParam_Enum { EnumType = paramType };
        // Covers the base type and everything derived from it; the requested type is kept, so that
        // ParameterType reports it rather than EngineObject.
        if (typeof(EngineObject).IsAssignableFrom(paramType))
            return new ConfiguredAnyActionEngineObjectParam { EngineObjectType = paramType };
        // Null makes CreateDefault choose DynamicGetter as the entry type.
        return null;
    }
}
