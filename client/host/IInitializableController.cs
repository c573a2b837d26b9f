namespace Trailvex.Client.Host;

/// <summary>Is set up once in every bootstrap, when login and content are there.</summary>
public interface IInitializableController
{
    void Initialize();
}
