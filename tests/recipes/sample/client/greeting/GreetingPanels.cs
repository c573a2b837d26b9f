/*
 * Ties the greeting's view and controller to the main stack under an asset path, by which Open
 * finds the panel type to push.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Greeting;

[Panels]
public static class GreetingPanels
{
    [Panel<GreetingPVC, GreetingPV>(StackName.Main)]
    public const string Greeting = "panels/Greeting";

    public static Task Open() => PVCHelper.Instance.PushMain(Assets.Get<PanelType>(Greeting));
}
