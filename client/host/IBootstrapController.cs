namespace Trailvex.Client.Host;

/// <summary>A controller that adds operations to the bootstrap, which follows a login.</summary>
public interface IBootstrapController
{
    /// <summary>Called at the start of every bootstrap.</summary>
    List<BootstrappingOperation>? CreateOperations();
}
