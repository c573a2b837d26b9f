using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>The store screen, where coins buy items.</summary>
public partial class StorePVC : KelvadiPVCBehaviour<StorePV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(StorePVC));

    internal PanelTypeAssetReference FindRunPanel = new(HomePanels.Home);

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        UpdateDisplayedCurrencyAmount(refresh: false).Forget();
    }

    public async FrameTask ExitPanel() => await pvcHelper.ClearThenPushMain(FindRunPanel);

    /// <summary>Redraws the balance and every card.</summary>
    /// <param name="refresh">Then fetches wallet and inventory from the backend, and redraws again.</param>
    public async FrameTask UpdateDisplayedCurrencyAmount(bool refresh)
    {
        if (View is not { } view)
            return;
        await view.coinsMeter.UpdateCount();
        view.InitializeSections();
        if (!refresh)
            return;
        await playerController.RefreshLocalPlayerInventory();
        await UpdateDisplayedCurrencyAmount(refresh: false);
    }

    protected override FrameTask ShowGameEvents()
    {
        View!.InitializeSections(); // the donations go with the charity event
        return FrameTask.CompletedTask;
    }
}
