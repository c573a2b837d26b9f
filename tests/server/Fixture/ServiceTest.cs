/*
 * Gives the tests of a class one running service and its clock. xUnit creates the shared fixture
 * once per class and awaits its start before the first test, so time moved by one test stays moved
 * for the next.
 */
namespace Trailvex.Server.Tests;

/// <summary>Tests that share one service; each makes players of its own.</summary>
public abstract class ServiceTest(ServiceTest.Shared shared) : IClassFixture<ServiceTest.Shared>
{
    protected TestService Service => shared.Service;
    protected ServiceClock Clock => shared.Service.Clock;

    /// <summary>
    /// Single makes this throw both when no content has the name and when several do.
    /// </summary>
    protected static T Content<T>(string name) where T : GameData =>
        SharedGameDataControllerProvider.Instance.GetAllOfType<T>().Single(content => content.Name == name);

    public sealed class Shared : IAsyncLifetime
    {
        public TestService Service { get; private set; } = null!;

        public async ValueTask InitializeAsync() => Service = await TestService.Start();

        public ValueTask DisposeAsync() => Service.DisposeAsync();
    }
}
