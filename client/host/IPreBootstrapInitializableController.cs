namespace Trailvex.Client.Host;

/// <summary>Starts background work as soon as the controllers are loaded, before any login.</summary>
public interface IPreBootstrapInitializableController
{
    FrameTask PreBootstrapInitializeAsync();
}
