namespace Trailvex.Client.Host;

/// <summary>A controller that clears its state before every bootstrap, at a restart and when the game quits.</summary>
public interface IDisposableController
{
    FrameTask Dispose();
}
