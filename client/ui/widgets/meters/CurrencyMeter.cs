using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Shows the player's balance of a currency. It is read when the component is enabled, not observed.</summary>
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
