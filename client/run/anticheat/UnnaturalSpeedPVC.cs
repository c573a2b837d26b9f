/*
 * Listens for the end of a run and, if the recorded reason is unnatural speed, shows the popup on
 * the critical stack and then resets the main stack to home.
 */
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Run;

/// <summary>Tells the player that the run was ended for an implausible speed, and returns to home.</summary>
public class UnnaturalSpeedPVC : KelvadiPVCBehaviour<PanelView>
{
    private PanelPusher homePusher = null!;
    private PanelPusher selfPusher = null!;

    protected override void Awake()
    {
        base.Awake();
        homePusher = SceneObject.AddPusher(StackName.Main, HomePanels.Home);
        selfPusher = SceneObject.AddPusher(StackName.Critical, RunPanels.UnnaturalSpeed);
        activeRunController.RunEnded += OnRunEnded;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        activeRunController.RunEnded -= OnRunEnded;
    }

    private void OnRunEnded(ActiveRun run)
    {
        // Takes the reason from LastRunDetails, not from the argument, so the details must be set
        // before the event is raised. Null details match nothing.
        if (activeRunController.LastRunDetails is { RunEndReason: RunEndReason.Cheating_UnnaturalSpeed })
            ShowAndReturnHome().Forget();
    }

    private async FrameTask ShowAndReturnHome()
    {
        await selfPusher.PushAsync();
        homePusher.ClearAndPush();
    }
}
