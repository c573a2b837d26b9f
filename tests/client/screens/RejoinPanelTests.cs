/*
 * Covers the panels that stand between a login and the game: the one for missing location, and the
 * offer to return to a match that is still running. Push puts such a panel on the critical stack
 * and returns its controller, whose complete flag tells that the player may go on. The tests then
 * change the phone, press buttons or raise the matchmaking events, and check that flag together
 * with the panels in sight.
 */
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class RejoinPanelTests : IDisposable
{
    private readonly WorldStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_player_may_go_on_without_location()
    {
        stage.Host.Phone.LocationEnabled = false;
        var panel = Push<GPSErrorPVC>("GPSError");
        stage.Host.Key(KeyCode.Escape);
        stage.Settle();
        Assert.Equal((true, ""), (panel.complete, stage.Sight()));
    }

    [Fact]
    public void A_player_without_location_is_let_go_once_it_is_back()
    {
        stage.Host.Phone.LocationEnabled = false;
        var panel = Push<GPSErrorPVC>("GPSError");
        stage.Host.ExpectPicture("screens/gps-error");
        var hasOpened = false;
        stage.Host.Phone.SettingsOpened += () => hasOpened = true;
        stage.Host.Click("Open settings");
        Assert.True(hasOpened);

        // Coming back from the settings with nothing changed must leave the panel up. Below, both
        // the phone's location switch and the permission are turned on before the next return.
        ComeBack();
        Assert.Equal("GPSError", stage.Sight());
        stage.Host.Phone.LocationEnabled = true;
        stage.Host.Phone.Grant("android.permission.ACCESS_FINE_LOCATION", true);
        ComeBack();
        Assert.True(panel.complete);
        Assert.Equal("", stage.Sight());

        // The controller from the first push is checked again: it is reused, so a new push has to
        // reset its flag.
        Push<GPSErrorPVC>("GPSError");
        Assert.False(panel.complete);
    }

    [Fact]
    public void A_match_is_offered_once_and_may_be_declined()
    {
        PlayerCustomDataController.Instance.LastMatchEstimatedEndTimestamp = new(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        var panel = Push<ReconnectAfterLoginPVC>("ReconnectAfterLogin");
        stage.Host.ExpectPicture("screens/rejoin");
        // Showing the offer is enough to clear the stored time, so the next login doesn't repeat
        // it.
        Assert.Equal(DateTime.MinValue, PlayerCustomDataController.Instance.LastMatchEstimatedEndTimestamp);

        stage.Host.Click("Back to the run"); // the backend knows no match
        stage.Settle();
        Assert.Contains("ERROR: Cannot rejoin match!", stage.Host.Texts());
        Assert.False(panel.complete);
        stage.Press("Let them run");
        Assert.True(panel.complete);
        Assert.Equal("", stage.Sight());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_match_found_again_is_waited_for(bool resumesAtOnce)
    {
        Push<ReconnectAfterLoginPVC>("ReconnectAfterLogin");
        // Raises the event directly in place of a backend that finds the match. The panel has to
        // be pushed first, so that there is a subscriber to call.
        MatchmakingController.Instance.RejoinedMatch!();
        // With true, the run resumes before the waiting panel has had time to appear, and that
        // panel must still not be left behind.
        if (!resumesAtOnce)
        {
            stage.Settle();
            Assert.Equal("WaitForReconnect", stage.Sight());
            stage.Host.ExpectPicture("screens/rejoin-wait");
        }

        ActiveRunController.Instance.RunResumedAfterReconnect.Invoke();
        stage.Settle();
        Assert.Equal("", stage.Sight());
    }

    private T Push<T>(string panel) where T : class, IPanelViewController
    {
        var type = Assets.Get<PanelType>($"panels/{panel}");
        stage.Host.Run(PVCHelper.Instance.PushCritical(type).AsFrameTask());
        stage.Settle();
        return stage.Host.Run(PVCHelper.Instance.GetCriticalPVC<T>(type).AsFrameTask())!;
    }

    /// <summary>
    /// Losing and regaining focus is what the game notices when a player returns from the phone's
    /// settings.
    /// </summary>
    private void ComeBack()
    {
        stage.Host.SetFocus(false);
        stage.Host.SetFocus(true);
        stage.Settle();
    }
}
