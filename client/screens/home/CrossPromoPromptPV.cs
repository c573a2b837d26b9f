using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

public partial class CrossPromoPromptPV : AbstractGenericModalPopupPV<CrossPromoPromptPVC, CrossPromoPromptPV>
{
    internal string storeLinkUrl = "https://trailvex.example/other-games";

    public void OpenStoreLink()
    {
        ClientAnalyticsController.Instance.TappedCrossPromo();
        Device.App.OpenUrl(storeLinkUrl);
    }

    public async FrameTask Close()
    {
        OnFinished();
        await PVCHelper.Instance.PopCritical(this);
    }

    protected override void Awake() => ClientAnalyticsController.Instance.SawCrossPromo();
}
