namespace Trailvex.Client.Missions;

public class GearFragmentRewardPVC : GenericRewardPVC<GearFragmentRewardPV>
{
    private BaseItem itemFragment = null!;
    private int earnAmount;

    public void SetRewardDetails(BaseItem itemFragment, int earned) => (this.itemFragment, earnAmount) = (itemFragment, earned);

    protected override async FrameTask Fill(GearFragmentRewardPV view) =>
        view.SetRewardDetails(
            itemFragment, earnAmount, playerController.GetItemQuantityInInventory(itemFragment), await itemFragment.ImageReference!.LoadCached());
}
