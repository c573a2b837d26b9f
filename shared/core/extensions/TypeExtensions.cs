/*
 * Turns runtime types into C#-like names and finds what awaiting a type yields. GetFriendlyName
 * starts a builder for AppendFriendlyName, which takes simple names from
 * GetPrimitiveAliasOrTypeName and calls itself for each generic argument.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace OskelShared.Package.Utils;

/// <summary>Names of types as a developer writes them.</summary>
public static class TypeExtensions
{
    /// <summary>
    /// Looked up by exact type, before nullable types are unwrapped.
    /// </summary>
    private static readonly Dictionary<Type, string> Aliases = new()
    {
        [typeof(byte)] = "byte",
        [typeof(sbyte)] = "sbyte",
        [typeof(short)] = "short",
        [typeof(ushort)] = "ushort",
        [typeof(int)] = "int",
        [typeof(uint)] = "uint",
        [typeof(long)] = "long",
        [typeof(ulong)] = "ulong",
        [typeof(float)] = "float",
        [typeof(double)] = "double",
        [typeof(decimal)] = "decimal",
        [typeof(object)] = "object",
        [typeof(bool)] = "bool",
        [typeof(char)] = "char",
        [typeof(string)] = "string",
        [typeof(void)] = "void",
    };

    /// <summary>
    /// Gives "int" for Int32 and "int?" for its nullable form. Other generic types keep their
    /// runtime name, such as "List`1", which AppendFriendlyName expands.
    /// </summary>
    public static string GetPrimitiveAliasOrTypeName(this Type type)
    {
        if (Aliases.TryGetValue(type, out var alias))
            return alias;
        return Nullable.GetUnderlyingType(type) is { } wrapped ? GetPrimitiveAliasOrTypeName(wrapped) + "?" : type.Name;
    }

    public static string GetFriendlyName(this Type? type) => new StringBuilder().AppendFriendlyName(type).ToString();

    public static StringBuilder AppendFriendlyName(this StringBuilder builder, Type? type)
    {
        if (type is null)
            return builder.Append("null");

        var name = type.GetPrimitiveAliasOrTypeName();
        var arityMark = type.Name.IndexOf('`');
        // A name that differs from the runtime name is an alias or a nullable form and already
        // complete. Without this test "int?" would be expanded from "Nullable`1".
        if (name != type.Name || arityMark < 1)
            return builder.Append(name);

        builder.Append(type.Name, 0, arityMark).Append('<');
        var separator = "";
        // A dictionary from string to a list of int becomes "Dictionary<string, List<int>>".
        foreach (var argument in type.GetGenericArguments())
        {
            builder.Append(separator).AppendFriendlyName(argument);
            separator = ", ";
        }

        return builder.Append('>');
    }

    /// <summary>What awaiting the type gives: its one type argument, or void for a task without result.</summary>
    [return: NotNullIfNotNull(nameof(type))]
    public static Type? GetRawTypeOrAwaitedResultType(this Type? type)
    {
        // The generic definition isn't checked: List<int> gives int just as Task<int> does, while
        // a type with two arguments is returned unchanged.
        if (type is { IsConstructedGenericType: true })
            return type.GenericTypeArguments is [var only] ? only : type;
        return type == typeof(Task) || type == typeof(ValueTask) || type == typeof(FrameTask) ? typeof(void) : type;
    }
}
