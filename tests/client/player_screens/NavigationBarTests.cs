using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class NavigationBarTests : IDisposable
{
    private readonly WidgetStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_way_into_a_run_has_a_bar_of_its_own()
    {
        var (lobby, usual) = (WidgetStage.New("Lobby", stage.Canvas), WidgetStage.New("Usual", stage.Canvas));
        stage.Add<LobbySensitiveNavBarVB>(bars => (bars.lobbyBar, bars.defaultBar) = (lobby, usual));
        Assert.Equal((false, true), AfterAFrame());

        DataStore.Set(DataPaths.IsInLobbyFlow, true);
        Assert.Equal((true, false), AfterAFrame());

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
