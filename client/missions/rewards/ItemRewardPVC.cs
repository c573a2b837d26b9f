namespace Trailvex.Client.Missions;

public class ItemRewardPVC : GenericRewardPVC<ItemRewardPV>
{
    private BaseItem itemType = null!;
    private int receivedAmount;

    public void SetRewardDetails(BaseItem itemType, int receivedAmount) => (this.itemType, this.receivedAmount) = (itemType, receivedAmount);

    protected override FrameTask Fill(ItemRewardPV view)
    {
        view.SetRewardDetails(itemType, receivedAmount);
        return FrameTask.CompletedTask;
    }
}
