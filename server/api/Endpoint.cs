using System.Reflection;

namespace Trailvex.Server;

/// <summary>One call that the service answers, whatever kind of function stands behind it.</summary>
internal abstract class Endpoint(EndpointAttribute attribute, Type requestType)
{
    public string Name => attribute.Name;
    public bool IsFunction => attribute is CloudFunctionAttribute;
    public bool IsAskedOnce => attribute is ClientOperationAttribute { IsAskedOnce: true };
    public virtual bool NeedsSession => true;

    /// <summary>Gives the answer as plain JSON.</summary>
    public abstract Task<string> Answer(IncomingCall call);

    /// <summary>The request record, checked by its own rules.</summary>
    protected T ReadRequest<T>(IncomingCall call) where T : class
    {
        var request = (T)PlainJson.ReadRequest(string.IsNullOrWhiteSpace(call.Body) ? "{}" : call.Body, requestType);
        Validate(request);
        return request;
    }

    /// <exception cref="Refusal">The record breaks one of its own rules.</exception>
    public static void Validate(object request)
    {
        if (!CustomValidator.TryValidateObject(request, out var failures))
            throw RefusalOf(failures[0].ErrorMessage ?? "");
    }

    protected string Write(object? answer) => BaseJsonObject.ToJson(IsFunction ? FunctionResult.FromResult(answer) : answer);

    /// <summary>A failed rule reads "Code|Message"; a plain message is about invalid parameters.</summary>
    private static Refusal RefusalOf(string failure) =>
        failure.IndexOf('|') is > 0 and var bar && Enum.TryParse<PlayFabErrorCode>(failure[..bar], out var code)
            ? new(code, failure[(bar + 1)..])
            : new(PlayFabErrorCode.InvalidParams, failure);

    /// <summary>All functions and operations of the service.</summary>
    public static IEnumerable<Endpoint> FindAll() =>
        from type in typeof(Endpoint).Assembly.GetTypes()
        where !type.IsAbstract
        from attribute in type.GetCustomAttributes<EndpointAttribute>()
        select Create(type, attribute);

    private static Endpoint Create(Type function, EndpointAttribute attribute)
    {
        foreach (var contract in function.GetInterfaces().Where(contract => contract.IsGenericType))
        {
            var kind = contract.GetGenericTypeDefinition();
            var endpoint = kind == typeof(ICloudFunction<,>) ? typeof(PlayerEndpoint<,>)
                : kind == typeof(IRoomFunction<,>) ? typeof(RoomEndpoint<,>)
                : kind == typeof(IOpenFunction<,>) ? typeof(OpenEndpoint<,>)
                : null;
            if (endpoint != null)
                return (Endpoint)Activator.CreateInstance(endpoint.MakeGenericType(contract.GetGenericArguments()), attribute, Activator.CreateInstance(function))!;
        }
        throw new InvalidOperationException($"{function.Name} is called \"{attribute.Name}\" but is no kind of function.");
    }
}
