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
    private const BindingFlags methods = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.FlattenHierarchy;

    private static readonly ConditionalWeakTable<Delegate, JObject> stored = [];

    public override object? Read(JToken token, AuthoredReader reader)
    {
        if (token is not JObject json)
            return reader.Problem(token, $"expected a bound method, not {AuthoredReader.Show(token)}");
        if (json.Properties().FirstOrDefault(p => p.Name is not ("Target" or "Method" or "Argument" or "Arguments")) is { } unknown)
            return reader.Problem(unknown, $"a bound method has no member \"{unknown.Name}\"");
        if (json["Target"] is not { Type: not JTokenType.Null } target || reader.Read(target, typeof(EngineObject)) is not { } instance)
            return null;

        var arguments = json["Arguments"] as JArray ?? (json["Argument"] is { } single ? new JArray(single) : []);
        var given = type.GetMethod("Invoke")!.GetParameters().Select(p => Expression.Parameter(p.ParameterType)).ToArray();
        var name = (string?)json["Method"];
        var named = instance.GetType().GetMethods(methods).Where(m => m.Name == name).ToArray();
        var method = named.FirstOrDefault(m => m.GetParameters().Length == (arguments.Count > 0 ? arguments.Count : given.Length))
            ?? (arguments.Count == 0 ? named.FirstOrDefault(m => m.GetParameters().Length == 0) : null);
        if (method == null)
            return reader.Problem(json["Method"] ?? json, $"{instance.GetType().Name} has no method \"{name}\" that takes these arguments");

        try
        {
            var passed = method.GetParameters().Select((parameter, i) => arguments.Count > 0
                ? (Expression)Expression.Constant(reader.Read(arguments[i], parameter.ParameterType), parameter.ParameterType)
                : Expression.Convert(given[i], parameter.ParameterType));
            Expression call = Expression.Call(Expression.Constant(instance), method, passed);
            var result = type.GetMethod("Invoke")!.ReturnType;
            var bound = Expression.Lambda(type, result == typeof(void) ? call : Expression.Convert(call, result), given).Compile(preferInterpretation: true);
            stored.Add(bound, (JObject)json.DeepClone());
            return bound;
        }
        catch (Exception misfit) when (misfit is InvalidOperationException or ArgumentException)
        {
            return reader.Problem(json, $"{instance.GetType().Name}.{name} does not fit here: {misfit.Message}");
        }
    }

    public override JToken Write(object value, AuthoredWriter writer)
    {
        var method = (Delegate)value;
        if (stored.TryGetValue(method, out var json))
            return json.DeepClone();
        if (method.Target is EngineObject target)
            return new JObject { ["Target"] = writer.IdOf(target), ["Method"] = method.Method.Name };
        throw new InvalidOperationException($"Only methods of assets can be stored, not {method.Method.Name}.");
    }
}
