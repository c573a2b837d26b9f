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
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>The panels of the settings.</summary>
[Panels]
public static class SettingsPanels
{
    [Panel<ManualPaceConfigurationPVC, ManualPaceConfigurationPV>(StackName.Main)]
    public const string ManualPaceConfiguration = "panels/ManualPaceConfiguration";

    [Panel<SettingsPVC, SettingsPV>(StackName.Main)]
    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Boot)]
    public const string Settings = "panels/Settings";

    [Panel<AudioSettingsPVC, AudioSettingsPV>(StackName.Main)]
    public const string AudioSettings = "panels/AudioSettings";

    [Panel<ChangeNamePVC, ChangeNamePV>(StackName.Main)]
    public const string ChangeName = "panels/ChangeName";
}
