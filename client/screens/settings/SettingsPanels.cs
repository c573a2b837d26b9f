/*
 * Declares the settings panels as asset paths, each tied by attribute to a controller, a view and
 * a stack. PanelControllers reads such declarations and creates one controller for each wanted
 * stack.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Panels]
public static class SettingsPanels
{
    [Panel<ManualPaceConfigurationPVC, ManualPaceConfigurationPV>(StackName.Main)]
    public const string ManualPaceConfiguration = "panels/ManualPaceConfiguration";

    /// <summary>
    /// Declared twice because the boot stack shows the same asset with the plain base controller,
    /// without the pace and indoor operations of SettingsPVC.
    /// </summary>
    [Panel<SettingsPVC, SettingsPV>(StackName.Main)]
    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Boot)]
    public const string Settings = "panels/Settings";

    [Panel<AudioSettingsPVC, AudioSettingsPV>(StackName.Main)]
    public const string AudioSettings = "panels/AudioSettings";

    [Panel<ChangeNamePVC, ChangeNamePV>(StackName.Main)]
    public const string ChangeName = "panels/ChangeName";
}
