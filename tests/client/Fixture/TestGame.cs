namespace Trailvex.Client.Tests;

/// <summary>A game with just the controllers and services that a test needs, a player logged in and a backend of the test's own.</summary>
public sealed class TestGame : IDisposable
{
    public TestGame(params IEnumerable<Asset> controllersAndServices)
    {
        DataStore.Clear();
        Host.AwaitsService = () => DownstreamService.InstanceExists && DownstreamService.Instance.IsConnecting;
        Host.Run(GameMaster.Instance.Take(controllersAndServices));
    }

    public TestHost Host { get; } = new();
    public FakeBackend Backend { get; } = new();

    public void Dispose()
    {
        Host.Dispose();
        Backend.Dispose();
    }
}
