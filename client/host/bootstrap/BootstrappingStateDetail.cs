namespace Trailvex.Client.Host;

/// <summary>What to tell about a phase of the start-up.</summary>
public class BootstrappingStateDetail
{
    public BootstrappingOperationPhase State;
    public string DeveloperMessage = "";
    public string PlayerMessage = "";
}
