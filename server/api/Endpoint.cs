using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Trailvex.Server;

/// <summary>
/// A call that the service answers: a cloud function, or an operation of the client API. The service finds every subclass by itself, also in
/// assemblies that extend it.
/// </summary>
internal abstract class Endpoint
{
    private static readonly ConcurrentDictionary<Type, PropertyInfo[]> listsOf = [];

    /// <summary>Serves <c>/function/{name}</c>.</summary>
    protected Endpoint(CloudFunction function) => (Name, IsFunction) = (function.Name, true);

    /// <summary>Serves <c>/client/{operation}</c> and <c>/events/{operation}</c>.</summary>
    protected Endpoint(string operation) => Name = operation;

    public string Name { get; }
    public bool IsFunction { get; }
    public virtual bool NeedsSession => true;

    /// <summary>The client never retries this call, so a database failure is returned as an error.</summary>
    public virtual bool IsAskedOnce => false;

    /// <summary>Gives the answer as plain JSON.</summary>
    public abstract Task<string> Answer(IncomingCall call);

    /// <summary>Deserialises and validates the request record.</summary>
    protected static T ReadRequest<T>(IncomingCall call) where T : BaseJsonObject
    {
        var request = PlainJson.ReadRequest<T>(string.IsNullOrWhiteSpace(call.Body) ? "{}" : call.Body);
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
}
