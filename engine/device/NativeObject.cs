/*
 * Forwards calls by method name to a NativePlugin and converts the untyped answer to the type that
 * the caller asks for. An instance keeps its plugin, whereas CallStatic finds one anew for each
 * call.
 */
using System.Globalization;

namespace Trailvex.Engine;

/// <summary>An object of a native plugin, called by method name. On the desktop a <see cref="NativePlugin"/> answers.</summary>
public class NativeObject
{
    private readonly NativePlugin plugin;

    public NativeObject(string className) : this(NativePlugin.Find(className)) { }

    internal NativeObject(NativePlugin plugin) => this.plugin = plugin;

    public T? Call<T>(string method, params object?[] args) => Result<T>(plugin.Call(method, args));

    public static T? CallStatic<T>(string className, string method, params object?[] args) =>
        Result<T>(NativePlugin.Find(className).Call(method, args));

    /// <summary>
    /// Null becomes the default, so a number reads as 0. A double 46.5 requested as int gives 46,
    /// since Convert rounds halves to even.
    /// </summary>
    private static T? Result<T>(object? value) => value switch
    {
        null => default,
        T fitting => fitting,
        IConvertible other => (T)Convert.ChangeType(other, typeof(T), CultureInfo.InvariantCulture),
        _ => throw new InvalidCastException($"The plugin answers with a {value.GetType().Name}, not with a {typeof(T).Name}."),
    };
}
