namespace Trailvex.Client.Host;

/// <summary>A controller that is updated every frame once the bootstrap has finished.</summary>
public interface IUpdatableController
{
    void Update();
}
