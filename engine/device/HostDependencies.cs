namespace Trailvex.Engine;

/// <summary>Reports the status that is set on the simulated phone.</summary>
internal sealed class HostDependencies(SimulatedPhone simulated) : IServiceDependencies
{
    public FrameTask<DependencyStatus> CheckAndFixAsync() => FrameTask<DependencyStatus>.FromResult(simulated.Dependencies);
}
