using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>The screen between a run's end and its summary: a title, a tip and a continue button.</summary>
public partial class RunFinishedPV : PanelView
{
    internal Label TitleDisplay = null!;
    internal Label TipDisplay = null!;
    internal PanelPusher panelPusher = null!;
    internal PanelTypeAssetReference runFinishedPanel = null!;

    private RunFinishedPVC? runFinishedPVC;

    public async FrameTask FindRunSummaryPvcAsync() => runFinishedPVC ??= await PVCHelper.Instance.GetMainPVC<RunFinishedPVC>(runFinishedPanel);

    public void OnContinue() => Continue().Forget();

    protected override void Awake() => FindRunSummaryPvcAsync().Forget();

    private async FrameTask Continue()
    {
        await FindRunSummaryPvcAsync();
        await runFinishedPVC!.OnContinue();
    }
}
