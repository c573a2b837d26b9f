namespace Trailvex.Client.Host;

/// <summary>Works in every frame of a bootstrapped game.</summary>
public interface IUpdatableController
{
    void Update();
}
