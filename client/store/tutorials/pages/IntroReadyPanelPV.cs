/*
 * Builds a popup whose yes closes it and whose no replaces it with the second one; OnReadyYes and
 * OnReadyNo only report analytics. The back key is tied to the no button, so it leads to the
 * second popup too.
 */
using Trailvex.Client.Services;
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Asks whether the player is ready to run; a no leads to <see cref="IntroReady2PanelPV"/>.</summary>
[Template("ui/IntroReady")]
public class IntroReadyPanelPV : TweenedPanelView, ILayout<IntroReadyPanelPV>
{
    public static Element Layout(IntroReadyPanelPV v) => Parts.Popup(
        "runners/wren",
        Palette.Sky,
        Ui.Text("Ready for a run?", Look.Title),
        Ui.Text("The first one takes four minutes, and walking counts.", Look.Body),
        Parts.Button("I'm ready", v.OnReadyYes, Look.Main, "run").OnClick(() => v.Close().Forget()),
        Parts.Button("Not yet", v.OnReadyNo).OnClick(() => v.AskAgain().Forget()).OnBackKey());

    public void OnReadyYes() => ClientAnalyticsController.Instance.OnboardingReadyYes();
    public void OnReadyNo() => ClientAnalyticsController.Instance.OnboardingReadyNo();

    private Task Close() => PVCHelper.Instance.PopCritical(this);

    private async FrameTask AskAgain()
    {
        // Waits for the pop to finish, so that the second popup is not pushed on top of this one.
        await Close();
        await PVCHelper.Instance.PushCritical(Assets.Get<PanelType>(TutorialPanels.IntroReady2));
    }
}
