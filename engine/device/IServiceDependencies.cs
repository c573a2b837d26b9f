namespace Trailvex.Engine;

/// <summary>The system services that push messages, analytics and crash reports depend on.</summary>
public interface IServiceDependencies
{
    FrameTask<DependencyStatus> CheckAndFixAsync();
}
