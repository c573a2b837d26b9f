/*
 * Holds a currency and its earned amount, and passes them to the page when the base class calls
 * Fill.
 */
namespace Trailvex.Client.Missions;

public class CurrencyRewardPVC : GenericRewardPVC<CurrencyRewardPV>
{
    public VirtualCurrency Currency { get; private set => SetInput(ref field, value); } = null!;
    public int EarnAmount { get; private set => SetInput(ref field, value); }

    public void SetRewardDetails(VirtualCurrency currencyType, int earned) => (Currency, EarnAmount) = (currencyType, earned);

    protected override FrameTask Fill(CurrencyRewardPV view)
    {
        // The total goes in as a function, so it is read when CountUp needs it, not now.
        view.SetRewardDetails(Currency, EarnAmount, () => playerController.GetCurrencyAmount(Currency));
        return FrameTask.CompletedTask;
    }
}
