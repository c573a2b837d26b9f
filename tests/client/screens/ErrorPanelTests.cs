/*
 * Checks which error panel appears for a lost connection, for an unhandled error in the log and
 * for a request that fails. Tell plays the connection by raising the change of health itself, and
 * the steps after it let the panel's delays pass. Sight then names the panel on top, or is empty
 * when none is shown.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Screens;

namespace Trailvex.Client.Tests;

public sealed class ErrorPanelTests : IDisposable
{
    private readonly WorldStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_short_disconnect_shows_no_panel()
    {
        Tell(ServerConnectionHealth.Healthy, ServerConnectionHealth.Unhealthy);
        // 1.5 seconds are too short for the panel, which the next test sees after 3. The 15
        // seconds after the reconnect show that it doesn't come late either.
        stage.Host.Step(0.5f, 3);
        Tell(ServerConnectionHealth.Unhealthy, ServerConnectionHealth.Healthy);
        stage.Host.Step(0.5f, 30);
        Assert.Equal("", stage.Sight());
    }

    [Fact]
    public void A_player_may_leave_when_the_connection_stays_away()
    {
        Tell(ServerConnectionHealth.Healthy, ServerConnectionHealth.Unhealthy);
        stage.Host.Step(0.5f, 6);
        Assert.Equal("ReconnectingError", stage.Sight());
        Assert.DoesNotContain("Leave run", stage.Host.Texts());

        // Ten seconds more, 13 in all, and the player is offered the way out that was missing
        // after 3.
        stage.Host.Step(0.5f, 20);
        stage.Host.ExpectPicture("screens/reconnecting");
        stage.Host.Click("Leave run");
        stage.Host.Step(0.5f, 4);
        Assert.Equal("Home", stage.Sight());
    }

    [Fact]
    public void Reconnecting_closes_the_panel()
    {
        Tell(ServerConnectionHealth.Healthy, ServerConnectionHealth.Unhealthy);
        stage.Host.Step(0.5f, 6);
        Tell(ServerConnectionHealth.Unhealthy, ServerConnectionHealth.Healthy);
        // The delay starts anew with the second disconnect: no panel after 1 second, but one after
        // 3.5.
        Tell(ServerConnectionHealth.Healthy, ServerConnectionHealth.Unhealthy);
        stage.Host.Step(0.5f, 2);
        Assert.Equal("", stage.Sight());
        stage.Host.Step(0.5f, 5);
        Assert.Equal("ReconnectingError", stage.Sight()); // the second disconnect shows the panel again
    }

    [Fact]
    public void A_lost_connection_replaces_what_was_shown_of_it()
    {
        Tell(ServerConnectionHealth.Healthy, ServerConnectionHealth.Unhealthy);
        stage.Host.Step(0.5f, 6);
        // The reconnecting panel is open at this point and has to make way for the final one.
        Tell(ServerConnectionHealth.Unhealthy, ServerConnectionHealth.Failed);
        stage.Host.Step(0.5f, 4);
        Assert.Equal("ConnectionFailedError", stage.Sight());
        stage.Host.ExpectPicture("screens/connection-failed");
    }

    [Theory]
    [InlineData(LogKind.Error, "UnhandledGameStateException: no way out", "", true)]
    [InlineData(LogKind.Exception, "It broke", "at Caller() UnhandledRequestErrorException", true)]
    [InlineData(LogKind.Warning, "UnhandledGameStateException", "", false)]
    [InlineData(LogKind.Error, "It broke", "", false)]
    public void Only_unhandled_request_and_game_state_errors_show_the_critical_panel(LogKind kind, string text, string trace, bool isShown)
    {
        // Calls the handler directly, as the log would. The name of the exception counts in the
        // text as well as in the trace, but a warning with it shows nothing, and neither does an
        // error without it.
        SceneObject.FindAny<CriticalErrorPVC>()!.OnLogHandler(text, trace, kind);
        stage.Settle();
        Assert.Equal(isShown ? "CriticalError" : "", stage.Sight());
        if (isShown)
            stage.Host.ExpectPicture("screens/critical-error");
    }

    [Theory]
    [InlineData(PlayFabErrorCode.ConnectionError)]
    [InlineData(PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded)]
    public void A_request_that_finds_no_connection_is_not_told_as_a_fault_of_the_game(PlayFabErrorCode code)
    {
        // The panel is the same critical one, but its picture differs from that of a fault in the
        // game.
        stage.Backend.Refuse("GetGameEvents", code);
        stage.Host.Run(EventsController.Instance.GetGameEvents(ignoreCache: true));
        stage.Settle();
        Assert.Equal("CriticalError", stage.Sight());
        stage.Host.ExpectPicture("screens/critical-error-offline");
    }

    private void Tell(ServerConnectionHealth before, ServerConnectionHealth now)
    {
        DownstreamController.Instance.ConnectionHealthChanged.Invoke(before, now);
        // A step of no time lets the change take effect without using up any of the delay that the
        // tests measure.
        stage.Host.Step(0);
    }
}
