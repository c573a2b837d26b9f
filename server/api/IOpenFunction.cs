namespace Trailvex.Server;

/// <summary>A call that needs no session, such as a login.</summary>
public interface IOpenFunction<in TRequest, TResponse>
{
    Task<TResponse> Run(Visitor visitor, TRequest request);
}
