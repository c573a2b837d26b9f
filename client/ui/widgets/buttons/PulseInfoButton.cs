namespace Trailvex.Client;

/// <summary>Opens the explanation of what pulses are.</summary>
public class PulseInfoButton : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PulseInfoButton));

    internal PanelTypeAssetReference pulseInfoPanel = null!;

    /// <summary>Throws an <see cref="OperationCanceledException"/> when the player has not read it to its end.</summary>
    public async FrameTask OnPulseInfoAsync()
    {
        PulseInfoModalPVC? modal = null;
        var (displayed, result) = await PVCHelper.Instance
            .MainPVCActionThenPushModal<PulseInfoModalPVC, PulseInfoModalPV, PulseInfoModalPVC.EPulseInfoModalResult>(pulseInfoPanel, SetUp);
        var stack = await PVCHelper.Instance.MainStack.LoadCached();
        if (modal != null) await stack.PopSpecificAsync(modal);
        if (displayed && result == PulseInfoModalPVC.EPulseInfoModalResult.Complete)
        {
            log.InfoFormat("User successfully completed the pulse info modal (displayed: {0}, result: {1}", displayed, result);
            return;
        }

        log.WarnFormat("The user cancelled the pulse info modal (displayed: {0}, result: {1})", displayed, result);
        throw new OperationCanceledException("The user cancelled the pulse info modal.");

        void SetUp(PulseInfoModalPVC pvc)
        {
            modal = pvc;
            pvc.Setup();
        }
    }
}
