namespace Trailvex.Server;

[CloudFunction("CurrentServerVersion")]
internal sealed class CurrentServerVersion : IOpenFunction<NoRequest, ReleaseVersionResponse>
{
    public Task<ReleaseVersionResponse> Run(Visitor visitor, NoRequest request) =>
        Task.FromResult(new ReleaseVersionResponse { Version = visitor.World.Options.Version });
}
