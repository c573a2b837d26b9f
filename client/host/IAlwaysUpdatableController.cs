namespace Trailvex.Client.Host;

/// <summary>A controller that is updated every frame, also before and during the bootstrap.</summary>
public interface IAlwaysUpdatableController
{
    void Update();
}
