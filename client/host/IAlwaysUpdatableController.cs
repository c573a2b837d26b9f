namespace Trailvex.Client.Host;

/// <summary>Works in every frame, also before the bootstrap and while it runs.</summary>
public interface IAlwaysUpdatableController
{
    void Update();
}
