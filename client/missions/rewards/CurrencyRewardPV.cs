/*
 * Shows a currency reward: name and amount at once, icons when they load, and the total when the
 * base class's CountUp knows it. CurrencyRewardPVC calls SetRewardDetails, which may run again for
 * another reward on the same page.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The reward page of a currency, with the player's new total.</summary>
[Template("ui/CurrencyReward")]
public class CurrencyRewardPV : GenericRewardPV<CurrencyRewardPVC, CurrencyRewardPV>, ILayout<CurrencyRewardPV>
{
    internal Image Icon = null!;
    internal Image CurrencyIcon = null!;
    internal Image CurrencyIconSingle = null!;
    internal Label AmountEarned = null!;
    internal Label TotalCurrency = null!;
    internal SoundEvent RewardCoins = null!;

    /// <summary>
    /// The currency shown last, against which a finished icon load is checked.
    /// </summary>
    private VirtualCurrency? currentCurrencyType;

    public static Element Layout(CurrencyRewardPV v)
    {
        v.RewardCoins = Parts.Sound("Coins");
        return v.Page(
            Ui.Image().As(out v.Icon),
            RewardPageLayout.Amount(Ui.Image().As(out v.CurrencyIconSingle), Ui.Text("", Look.Hero).As(out v.AmountEarned)),
            RewardPageLayout.Total(Ui.Image().As(out v.CurrencyIcon), Ui.Text("", Look.Label).As(out v.TotalCurrency)));
    }

    public void SetRewardDetails(VirtualCurrency currencyType, int earned, Func<int> getTotal)
    {
        currentCurrencyType = currencyType;
        (RewardName.Text, AmountEarned.Text) = (currencyType.DisplayNameMany ?? "", $"{earned}");
        (currencyType.IconReference!, currencyType.IconManyReference!).LoadAndThen((icon, iconMany) =>
        {
            // The load can end after the page is gone or shows another currency. Without this
            // check, a slow load for the first currency would put its icons over those of the
            // second.
            if (!this.Exists() || currentCurrencyType != currencyType)
                return;
            (CurrencyIcon.Sprite, CurrencyIconSingle.Sprite, Icon.Sprite) = (icon, icon, iconMany);
        });
        WWiseHelper.PostEventWithoutCallback(RewardCoins);
        // With 50 earned and a total of 200, the label runs from 150 to 200.
        CountUp(earned, getTotal, total => TotalCurrency.Text = $"{total:0}");
    }
}
