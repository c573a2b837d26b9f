/*
 * Holds an item and its received amount, and passes them to the page when the base class calls
 * Fill.
 */
namespace Trailvex.Client.Missions;

public class ItemRewardPVC : GenericRewardPVC<ItemRewardPV>
{
    public BaseItem ItemType { get; private set => SetInput(ref field, value); } = null!;
    public int ReceivedAmount { get; private set => SetInput(ref field, value); }

    public void SetRewardDetails(BaseItem itemType, int receivedAmount) => (ItemType, ReceivedAmount) = (itemType, receivedAmount);

    /// <summary>
    /// Nothing is awaited here, because the view starts the picture's load itself.
    /// </summary>
    protected override FrameTask Fill(ItemRewardPV view)
    {
        view.SetRewardDetails(ItemType, ReceivedAmount);
        return FrameTask.CompletedTask;
    }
}
