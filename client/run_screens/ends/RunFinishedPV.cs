using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>The moment after a run.</summary>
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
