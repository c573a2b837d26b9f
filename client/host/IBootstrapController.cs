namespace Trailvex.Client.Host;

/// <summary>Takes part in the start-up that follows a login.</summary>
public interface IBootstrapController
{
    /// <summary>Its steps; asked for at the start of every bootstrap.</summary>
    List<BootstrappingOperation>? CreateOperations();
}
