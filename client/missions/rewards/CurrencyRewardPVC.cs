using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

public class CurrencyRewardPVC : GenericRewardPVC<CurrencyRewardPV>
{
    private VirtualCurrency currency = null!;
    private int earnAmount;

    public void SetRewardDetails(VirtualCurrency currencyType, int earned) => (currency, earnAmount) = (currencyType, earned);

    protected override FrameTask Fill(CurrencyRewardPV view)
    {
        view.SetRewardDetails(currency, earnAmount, playerController.GetCurrencyAmount(currency));
        return FrameTask.CompletedTask;
    }
}
