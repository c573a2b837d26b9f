/*
 * Checks which records the speed log writes during a run. The constructor enters a lobby, switches
 * on four kinds of logging and only then clears the log, so that records from the setup do not
 * count. The tests feed the shared controller with button, pace and phone events and search the
 * game's log for the resulting text.
 */
using Trailvex.Client.Run;
using static Trailvex.Client.Run.SpeedLogController;

namespace Trailvex.Client.Tests;

public sealed class SpeedLogTests : IDisposable
{
    private readonly RunGame game = new();
    private readonly SpeedLogController log = SpeedLogController.Instance;

    public SpeedLogTests()
    {
        game.EnterLobby();
        log.LogTypes = ControlledLogTypes.Device | ControlledLogTypes.Speedometer | ControlledLogTypes.UserInitiatedLogging | ControlledLogTypes.RunSummary;
        game.Log.Clear();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_pace_counts_once_its_button_was_held_and_waits_for_the_tracker()
    {
        log.UserHeldSpeed(2);
        game.Host.Step(0.5f, 2);
        log.UserReleasedSpeed(2);
        game.Host.Step(0.5f, 2);
        Assert.Empty(Records("userIndicatedPace"));

        log.UserHeldSpeed(2);
        // This hold lasts 6 x 0.5 = 3 seconds, yet the lag below is 1.5, so the lag is not counted
        // from the press.
        game.Host.Step(0.5f, 6);
        game.Run.RunPaceChanged.Invoke(RunPace.Normal);
        game.Run.RunPaceChanged.Invoke(RunPace.Fast);
        game.Run.RunPaceChanged.Invoke(RunPace.Fast);

        // The semicolon keeps userIndicatedPaceMatched out of this search, because Records matches
        // substrings.
        Assert.Contains("indicatedPace: Fast", Assert.Single(Records("userIndicatedPace;")));
        Assert.EndsWith("lagSeconds: 1.5", Assert.Single(Records("userIndicatedPaceMatched")));
        Assert.Equal(3, Records("paceReporterPaceChanged").Count());
    }

    [Fact]
    public void The_phones_samples_are_summed_up_at_the_end()
    {
        // The texts below are addressed to SpeedLogReceiverName, so the receiver must be reachable
        // by that name whatever its object was called.
        _ = new SceneObject("Anything").AddComponent<SpeedLogReceiver>();
        SceneObject.SendText(SpeedLogReceiver.SpeedLogReceiverName, "ReceiveLastAccuracy", "4.5");
        SceneObject.SendText(SpeedLogReceiver.SpeedLogReceiverName, "LogDeviceSpeedSample", "a sample");
        log.OnSpeedSampleUsed(4, "the same, used");

        game.Run.EndRun(RunEndReason.Quit_Lobby);

        Assert.Contains("a sample", game.Log);
        Assert.EndsWith("samplesCollected: 1;avgAccuracyCollected: 4.5;samplesUsed: 1;avgAccuracyUsed: 4", Assert.Single(Records("runEnd")));
    }

    [Fact]
    public void Only_what_is_switched_on_is_written()
    {
        log.ToggleDeviceLogging();

        log.Log("both", ControlledLogTypes.Device | ControlledLogTypes.RunSummary);
        log.Log("one", ControlledLogTypes.RunSummary);
        log.Log("none", ControlledLogTypes.None);

        // Device was on and is now toggled off, so an entry needs all of its kinds switched on,
        // and one without a kind is dropped.
        Assert.Equal(["one"], game.Log.Where(text => text is "both" or "one" or "none"));
    }

    private IEnumerable<string> Records(string kind) => game.Log.Where(text => text.Contains(kind));
}
