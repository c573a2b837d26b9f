/*
 * Holds a fragment item and its earned amount, and fills the page once the item's picture is
 * loaded.
 */
namespace Trailvex.Client.Missions;

public class GearFragmentRewardPVC : GenericRewardPVC<GearFragmentRewardPV>
{
    public BaseItem itemFragment { get; private set => SetInput(ref field, value); } = null!;
    public int EarnAmount { get; private set => SetInput(ref field, value); }

    public void SetRewardDetails(BaseItem itemFragment, int earned) => (this.itemFragment, EarnAmount) = (itemFragment, earned);

    /// <summary>
    /// The item must have a picture. Its quantity is read later, when CountUp calls the function.
    /// </summary>
    protected override async FrameTask Fill(GearFragmentRewardPV view) =>
        view.SetRewardDetails(
            itemFragment,
            EarnAmount,
            () => playerController.GetItemQuantityInInventory(itemFragment),
            await itemFragment.ImageReference!.LoadCached());
}
