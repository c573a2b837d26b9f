using System.Reflection;

namespace OskelShared.Tests;

/// <summary>Stubs an interface: a call goes to the model's member of the same name. Without such a member it does nothing and returns the default.</summary>
public class Stub : DispatchProxy
{
    private const BindingFlags members = BindingFlags.Instance | BindingFlags.Public;

    private object model = null!;

    public static T Of<T>(object model) where T : class
    {
        var stub = Create<T, Stub>();
        ((Stub)(object)stub).model = model;
        return stub;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        var type = model.GetType();
        if (type.GetMethod(method!.Name, members, method.GetParameters().Select(parameter => parameter.ParameterType).ToArray()) is { } own)
            return own.Invoke(model, arguments);

        var name = method.Name[(method.Name.IndexOf('_') + 1)..];
        if (arguments is { Length: 0 } && type.GetProperty(name, members) is { } property)
            return property.GetValue(model);
        if (arguments is { Length: 0 } && type.GetField(name, members) is { } field)
            return field.GetValue(model);
        return method.ReturnType.IsValueType && method.ReturnType != typeof(void) ? Activator.CreateInstance(method.ReturnType) : null;
    }
}
