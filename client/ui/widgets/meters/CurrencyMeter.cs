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
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>How much of a currency the player has, as of the moment when it came up.</summary>
public class CurrencyMeter : Component
{
    internal VirtualCurrencyAssetReference currencyAssetRef = null!;
    internal Label countLabel = null!;

    public async FrameTask UpdateCount(int? forceValue = null)
    {
        var count = forceValue ?? PlayerController.Instance.GetCurrencyAmount(await currencyAssetRef.LoadCached());
        countLabel.Text = count.TryFormatAsVeryLargeNumber();
    }

    protected override void OnEnable() => UpdateCount().Forget();
}
