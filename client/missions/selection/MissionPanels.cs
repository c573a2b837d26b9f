/*
 * Names the asset paths of the missions screen and its toast, and ties each to its controller,
 * view and stack.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

[Panels]
public static class MissionPanels
{
    [Panel<MissionAreasPVC, MissionAreasPV>(StackName.Main)]
    public const string Missions = "panels/Missions";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string MissionsChangingToast = "panels/MissionsChangingToast";
}
