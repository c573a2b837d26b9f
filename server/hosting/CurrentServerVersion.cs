/*
 * Answers any visitor with the version from the service's options, without needing request data.
 */
namespace Trailvex.Server;

internal sealed class CurrentServerVersion() : OpenFunction<NoRequest, ReleaseVersionResponse>(VersionFunctions.CurrentServerVersion)
{
    public override Task<ReleaseVersionResponse> Run(Visitor visitor, NoRequest request) =>
        Task.FromResult(new ReleaseVersionResponse { Version = visitor.World.Options.Version });
}
