namespace Trailvex.Client.Host;

/// <summary>A controller that is initialised once in every bootstrap, after the login and the content load.</summary>
public interface IInitializableController
{
    void Initialize();
}
