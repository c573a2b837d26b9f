namespace Trailvex.Engine;

/// <summary>What push messages, analytics and crash reports need of the phone.</summary>
public interface IServiceDependencies
{
    FrameTask<DependencyStatus> CheckAndFixAsync();
}
