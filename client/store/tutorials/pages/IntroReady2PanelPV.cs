/*
 * Builds a popup whose OnReadyYes and OnReadyNo handlers only report analytics, while the actions
 * chained with OnClick do the work. The back key is tied to the main button, so it counts as a yes
 * and closes the popup.
 */
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Reassures a player who is not ready, and links to the FAQ.</summary>
[Template("ui/IntroReady2")]
public class IntroReady2PanelPV : TweenedPanelView, ILayout<IntroReady2PanelPV>
{
    /// <summary>
    /// Opening the FAQ does not pop the panel, so the popup is still there when the player returns.
    /// </summary>
    public static Element Layout(IntroReady2PanelPV v) => Parts.Popup(
        "runners/bram",
        Palette.GuardTint,
        Ui.Text("No hurry", Look.Title),
        Ui.Text("You set the pace, and you can stop whenever you like. The road has waited all winter.", Look.Body),
        Parts.Button("All right, let's go", v.OnReadyYes, Look.Main, "run").OnClick(() => PVCHelper.Instance.PopCritical(v).Forget()).OnBackKey(),
        Parts.Button("Read the FAQ", v.OnReadyNo).OnClick(() => Device.App.OpenUrl(SettingsPV.FaqUrl)));

    public void OnReadyYes() => ClientAnalyticsController.Instance.OnboardingReadySecondYes();
    public void OnReadyNo() => ClientAnalyticsController.Instance.OnboardingReadFAQ();
}
