/*
 * Checks that a scoped holder and the shared controller keep separate values for two concurrent
 * flows and for the code outside their scopes. Entering the same services again must bring back
 * what was written under them.
 */
namespace OskelShared.Tests;

public class SharedScopeTests
{
    [Fact]
    public async Task Two_matches_and_the_client_keep_their_holders_apart()
    {
        using var client = new TestContent();
        var holder = new ScopedHolder<string>("unset") { Value = "client" };
        SharedServices first = new(new TestContent()), second = new(new TestContent());
        SharedGameDataControllerProvider.Instance = client;

        await Task.WhenAll(Play(first, "first"), Play(second, "second"));

        Assert.Equal("client", holder.Value);
        Assert.Same(client, SharedGameDataControllerProvider.Instance);
        using (SharedScope.Enter(first))
        {
            Assert.Equal("first", holder.Value);
            Assert.NotSame(client, SharedGameDataControllerProvider.Instance);
        }

        async Task Play(SharedServices services, string name)
        {
            using var scope = SharedScope.Enter(services);
            Assert.Equal("unset", holder.Value);
            holder.Value = name;
            // Yielding lets the two flows interleave, so a holder they shared could show the other
            // flow's name afterwards.
            await Task.Yield();
            Assert.Equal(name, holder.Value);
        }
    }
}
