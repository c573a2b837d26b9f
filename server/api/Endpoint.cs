using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Trailvex.Server;

/// <summary>An HTTP endpoint of the service: a cloud function or a client operation.</summary>
internal abstract class Endpoint(Route route, Type requestType)
{
    private static readonly ConcurrentDictionary<Type, PropertyInfo[]> listsOf = [];

    public string Name => route.Name;
    public bool IsFunction => route.IsFunction;
    public bool IsAskedOnce => route.IsAskedOnce;
    public virtual bool NeedsSession => true;

    /// <summary>Gives the answer as plain JSON.</summary>
    public abstract Task<string> Answer(IncomingCall call);

    /// <summary>Deserialises and validates the request record.</summary>
    protected T ReadRequest<T>(IncomingCall call) where T : class
    {
        var request = (T)PlainJson.ReadRequest(string.IsNullOrWhiteSpace(call.Body) ? "{}" : call.Body, requestType);
        Validate(request);
        return request;
    }

    /// <exception cref="Refusal">The record breaks one of its own rules, or has null in a list.</exception>
    public static void Validate(object request)
    {
        if (listsOf.GetOrAdd(request.GetType(), FindLists).FirstOrDefault(list => HasNull(list.GetValue(request))) is { } broken)
            throw new Refusal(PlayFabErrorCode.InvalidParams, $"Invalid {broken.Name} value.");
        if (!CustomValidator.TryValidateObject(request, out var failures))
            throw RefusalOf(failures[0].ErrorMessage ?? "");

        static PropertyInfo[] FindLists(Type type) => [.. type.GetProperties().Where(member => member.PropertyType.IsAssignableTo(typeof(IList)))];
        static bool HasNull(object? list) => list is IEnumerable<object?> items && items.Any(item => item is null);
    }

    protected string Write(object? answer) => BaseJsonObject.ToJson(IsFunction ? FunctionResult.FromResult(answer) : answer);

    /// <summary>A failed rule reads "Code|Message"; a plain message is about invalid parameters.</summary>
    private static Refusal RefusalOf(string failure) =>
        failure.IndexOf('|') is > 0 and var bar && Enum.TryParse<PlayFabErrorCode>(failure[..bar], out var code)
            ? new(code, failure[(bar + 1)..])
            : new(PlayFabErrorCode.InvalidParams, failure);

    /// <summary>All functions and operations of the service, and of loaded assemblies that extend it.</summary>
    public static IEnumerable<Endpoint> FindAll()
    {
        var service = typeof(Endpoint).Assembly;
        var extensions = GameAssemblies.All().Where(assembly => assembly.GetReferencedAssemblies().Any(name => name.Name == service.GetName().Name));
        foreach (var type in extensions.Prepend(service).SelectMany(GameAssemblies.TypesIn))
        {
            if (type.IsSubclassOf(typeof(FunctionHandler)))
            {
                var handler = (FunctionHandler)Activator.CreateInstance(type)!;
                yield return Create(handler, new(handler.Name, IsFunction: true));
            }

            foreach (var operation in type.GetCustomAttributes<ClientOperationAttribute>())
                yield return Create(Activator.CreateInstance(type)!, new(operation.Name, IsFunction: false, operation.IsAskedOnce));
        }
    }

    private static Endpoint Create(object handler, Route route)
    {
        foreach (var contract in handler.GetType().GetInterfaces().Where(contract => contract.IsGenericType))
        {
            var kind = contract.GetGenericTypeDefinition();
            var endpoint = kind == typeof(ICloudFunction<,>) ? typeof(PlayerEndpoint<,>)
                : kind == typeof(IRoomFunction<,>) ? typeof(RoomEndpoint<,>)
                : kind == typeof(IOpenFunction<,>) ? typeof(OpenEndpoint<,>)
                : null;
            if (endpoint != null)
                return (Endpoint)Activator.CreateInstance(endpoint.MakeGenericType(contract.GetGenericArguments()), route, handler)!;
        }
        throw new InvalidOperationException($"{handler.GetType().Name} is called \"{route.Name}\" but is no kind of function.");
    }
}
