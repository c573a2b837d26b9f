namespace Trailvex.Client.Host;

/// <summary>The texts shown during one bootstrap phase.</summary>
public class BootstrappingStateDetail
{
    public BootstrappingOperationPhase State;
    public string DeveloperMessage = "";
    public string PlayerMessage = "";
}
