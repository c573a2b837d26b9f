/*
 * Reports how the player left the pace settings: with a chosen pace, with the default, without a
 * choice, or to test a pace.
 */
namespace Trailvex.Client.Services;

// The baseline pace.
public partial class ClientAnalyticsController
{
    /// <summary>
    /// Shared by both events that carry a pace, so their values stay comparable under one parameter
    /// name.
    /// </summary>
    private const string Pace = "PaceValueKmh";

    public void AcceptStepTrackingPermissions() => Report("player_accept_locomotion_permissions");

    /// <param name="pace">In km/h.</param>
    public void ClosePaceSettings(float pace) => Report("player_closed_pace_lockin", new() { [Pace] = pace });

    public void ClosePaceSettingsDefault() => Report("player_closed_pace_default_lockin");
    public void ClosePaceSettingPanelNoLockin() => Report("player_closed_pace_no_lockin");

    /// <param name="pace">In km/h.</param>
    public void TestPaceSettings(float pace) => Report("player_closed_pace_testing", new() { [Pace] = pace });
}
