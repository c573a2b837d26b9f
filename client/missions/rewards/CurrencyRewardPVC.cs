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
