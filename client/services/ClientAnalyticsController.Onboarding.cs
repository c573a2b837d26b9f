/*
 * Reports the steps of the tap tutorials through Report, which flushes at once, and passes events
 * with ready-made names straight to the analytics device.
 */
namespace Trailvex.Client.Services;

// A player's first steps.
public partial class ClientAnalyticsController
{
    /// <summary>Reports an event of the analytics service's own vocabulary.</summary>
    public static FrameTask SendFirebaseAnalyticsEventSafely(string name, IReadOnlyDictionary<string, object> parameters)
    {
        // Does not flush, unlike Report. The returned task is already complete, so awaiting it
        // says nothing about delivery.
        Device.Analytics.LogEvent(name, parameters);
        return FrameTask.CompletedTask;
    }

    public void TapTutorialStarted(string name) => Report("player_started_tap_tutorial", new() { ["TutorialName"] = name });
    public void TapTutorialUpdate(string name, int step) => Report("player_update_tap_tutorial", new() { ["TutorialName"] = name, ["TutorialStep"] = step });
    public void TapTutorialFinished(string name) => Report("player_finished_tap_tutorial", new() { ["TutorialName"] = name });
    /// <summary>
    /// Adds no event of its own and just flushes those already logged.
    /// </summary>
    public void SawCrossPromo() => Device.Analytics.Flush();
    public void TappedCrossPromo() => Device.Analytics.Flush();
}
