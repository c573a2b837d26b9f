/*
 * Checks that LobbySensitiveNavBarVB shows either the lobby bar or the usual one, following the
 * lobby flag in DataStore, which the tests read after one frame.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.PlayerScreens;

namespace Trailvex.Client.Tests;

public sealed class NavigationBarTests : IDisposable
{
    private readonly WidgetStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_lobby_flow_has_its_own_navigation_bar()
    {
        var (lobby, usual) = (WidgetStage.New("Lobby", stage.Canvas), WidgetStage.New("Usual", stage.Canvas));
        stage.Add<LobbySensitiveNavBarVB>(bars => (bars.lobbyBar, bars.defaultBar) = (lobby, usual));
        Assert.Equal((false, true), AfterAFrame());

        DataStore.Set(DataPaths.IsInLobbyFlow, true);
        Assert.Equal((true, false), AfterAFrame());

        // Both changes fall within one frame, so the value at its end must win and the lobby bar
        // stays.
        DataStore.Set(DataPaths.IsInLobbyFlow, false);
        DataStore.Set(DataPaths.IsInLobbyFlow, true);
        Assert.Equal((true, false), AfterAFrame());

        (bool, bool) AfterAFrame()
        {
            stage.Host.Step();
            return (lobby.ActiveSelf, usual.ActiveSelf);
        }
    }
}
