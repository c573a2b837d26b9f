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

// The baseline pace.
public partial class ClientAnalyticsController
{
    private const string Pace = "PaceValueKmh";

    public void AcceptStepTrackingPermissions() => Report("player_accept_locomotion_permissions");

    /// <param name="pace">In km/h.</param>
    public void ClosePaceSettings(float pace) => Report("player_closed_pace_lockin", new() { [Pace] = pace });

    public void ClosePaceSettingsDefault() => Report("player_closed_pace_default_lockin");
    public void ClosePaceSettingPanelNoLockin() => Report("player_closed_pace_no_lockin");

    /// <param name="pace">In km/h.</param>
    public void TestPaceSettings(float pace) => Report("player_closed_pace_testing", new() { [Pace] = pace });
}
