/*
 * Binds a delegate to a method of an asset as the JSON describes, and writes such delegates back.
 * Read resolves the target, lets Choose pick an overload while converting the stored arguments,
 * and has Bind compile a call of the delegate's type. The calls table remembers what each delegate
 * was made from, and Write depends on it. Wrong input is reported to the reader, and the field
 * then gets no delegate from here.
 */
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>
/// A delegate bound in the file to a method of an asset: <c>{ "Target": id, "Method": name, "Argument": value }</c>,
/// or <c>"Arguments"</c> with a list. Without a target the delegate stays empty.
/// </summary>
internal sealed class MethodForm(Type type) : AuthoredForm
{
    /// <summary>
    /// A compiled delegate doesn't reveal its asset, method or arguments, so they are kept beside
    /// it. The weak key lets an entry go together with its delegate.
    /// </summary>
    private static readonly ConditionalWeakTable<Delegate, BoundCall> calls = [];

    private readonly MethodInfo signature = type.GetMethod("Invoke")!;

    public override object? Read(AuthoredToken token, AuthoredReader reader)
    {
        if (!token.IsObject)
            return reader.Problem(token, $"expected a bound method, not {token}");
        if (token.Children.FirstOrDefault(p => p.Name is not ("Target" or "Method" or "Argument" or "Arguments")) is { } unknown)
            return reader.Problem(unknown, $"a bound method has no member \"{unknown.Name}\"");
        if (token["Target"] is not { } id || reader.Read(id, typeof(EngineObject)) is not EngineObject target)
            return null;

        // "Arguments" wins if both are present. The list [1, 2] means two arguments under
        // "Arguments", but one argument that is a list under "Argument".
        AuthoredToken[] stored = token["Arguments"] is { } list ? [.. list.Children] : token["Argument"] is { } single ? [single] : [];
        var name = token["Method"]?.Text ?? "";
        if (Choose(target.GetType(), name, stored, reader) is not var (method, arguments))
            return reader.Problem(token["Method"] ?? token, $"{target.GetType().Name} has no method \"{name}\" that takes these arguments");

        // Choose matches a method without stored arguments by parameter count only, so a type that
        // can't be converted shows up here, when the expressions are built. So does a null
        // argument for an int parameter.
        try
        {
            var call = new BoundCall(target, method, arguments);
            var bound = Bind(call);
            calls.Add(bound, call);
            return bound;
        }
        catch (Exception misfit) when (misfit is InvalidOperationException or ArgumentException)
        {
            return reader.Problem(token, $"{target.GetType().Name}.{name} does not fit here: {misfit.Message}");
        }
    }

    public override JToken Write(object value, AuthoredWriter writer)
    {
        var method = (Delegate)value;
        // A delegate that Read did not make can still be stored if it points directly at an
        // asset's method. It is written without arguments.
        if (!calls.TryGetValue(method, out var call))
            call = method.Target is EngineObject target ? new BoundCall(target, method.Method, [])
                : throw new InvalidOperationException($"Only methods of assets can be stored, not {method.Method.Name}.");

        // Only the name is stored, not the signature, so the next Read chooses the overload again
        // from the arguments.
        var json = new JObject { ["Target"] = writer.IdOf(call.Target), ["Method"] = call.Method.Name };
        var arguments = call.Arguments.Select((argument, i) => writer.Write(argument, call.Method.GetParameters()[i].ParameterType)).ToArray();
        if (arguments is [var single])
            json["Argument"] = single;
        else if (arguments.Length > 0)
            json["Arguments"] = new JArray(arguments);
        return json;
    }

    /// <summary>The overload that the stored arguments fit. An id that names an asset is taken for the asset first, then for a text.</summary>
    private (MethodInfo Method, object?[] Arguments)? Choose(Type target, string name, AuthoredToken[] stored, AuthoredReader reader)
    {
        var named = MethodsOf(target).Where(method => method.Name == name).ToArray();
        // Without stored arguments the method should take what the delegate passes: for an Action
        // of int, a method with one parameter is preferred and one without parameters is the
        // fallback.
        var count = stored.Length > 0 ? stored.Length : signature.GetParameters().Length;
        var fitting = named.Where(method => method.GetParameters().Length == count).ToArray();
        if (stored.Length == 0)
            return (fitting.FirstOrDefault() ?? named.FirstOrDefault(method => method.GetParameters().Length == 0)) is { } bare ? (bare, []) : null;

        // Index 0 exists, because here every fitting method has as many parameters as there are
        // stored arguments, at least one.
        foreach (var method in fitting.OrderByDescending(method => typeof(EngineObject).IsAssignableFrom(method.GetParameters()[0].ParameterType)))
        {
            var before = reader.Problems.Count;
            var arguments = stored.Select((argument, i) => reader.Read(argument, method.GetParameters()[i].ParameterType)).ToArray();
            // Reading is the test of whether an overload fits. The problems of a failed attempt
            // are removed again, so they don't blame the file for a wrong guess. With a single
            // candidate they stay, because they say precisely which argument is broken.
            if (reader.Problems.Count == before || fitting.Length == 1)
                return (method, arguments);
            reader.Problems.RemoveRange(before, reader.Problems.Count - before);
        }
        return null;
    }

    private static IEnumerable<MethodInfo> MethodsOf(Type? type)
    {
        // A base class's private methods are only found on the base class itself.
        for (; type != null && type != typeof(object); type = type.BaseType)
            foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                yield return method;
    }

    private Delegate Bind(BoundCall call)
    {
        var given = signature.GetParameters().Select(p => Expression.Parameter(p.ParameterType)).ToArray();
        // Stored arguments become constants and replace whatever the delegate receives. Otherwise
        // the delegate's own values are passed on, converted where needed, such as int to float. A
        // method without parameters ignores them.
        var passed = call.Method.GetParameters().Select((parameter, i) => call.Arguments.Length > 0
            ? (Expression)Expression.Constant(call.Arguments[i], parameter.ParameterType)
            : Expression.Convert(given[i], parameter.ParameterType));
        Expression body = Expression.Call(Expression.Constant(call.Target), call.Method, passed);
        if (signature.ReturnType != typeof(void))
            body = Expression.Convert(body, signature.ReturnType);
        return Expression.Lambda(type, body, given).Compile(preferInterpretation: true);
    }

    private sealed record BoundCall(EngineObject Target, MethodInfo Method, object?[] Arguments);
}
