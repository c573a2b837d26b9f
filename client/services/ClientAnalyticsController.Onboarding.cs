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
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

// A player's first steps.
public partial class ClientAnalyticsController
{
    /// <summary>Reports an event of the analytics service's own vocabulary.</summary>
    public static FrameTask SendFirebaseAnalyticsEventSafely(string name, IReadOnlyDictionary<string, object> parameters)
    {
        Device.Analytics.LogEvent(name, parameters);
        return FrameTask.CompletedTask;
    }

    public void TapTutorialStarted(string name) => Report("player_started_tap_tutorial", new() { ["TutorialName"] = name });
    public void TapTutorialUpdate(string name, int step) => Report("player_update_tap_tutorial", new() { ["TutorialName"] = name, ["TutorialStep"] = step });
    public void TapTutorialFinished(string name) => Report("player_finished_tap_tutorial", new() { ["TutorialName"] = name });
    public void SawCrossPromo() => Device.Analytics.Flush();
    public void TappedCrossPromo() => Device.Analytics.Flush();
}
