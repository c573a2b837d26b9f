namespace Trailvex.Client.Missions;

public class GearExpRewardPVC : GenericRewardPVC<GearExpRewardPV>
{
    private Gear gear = null!;
    private int expEarned;

    public void SetRewardDetails(Gear gear, int expEarned) => (this.gear, this.expEarned) = (gear, expEarned);

    protected override async FrameTask Fill(GearExpRewardPV view) =>
        view.SetRewardDetails(playerController.GetItemInstanceFromItemCatalogue(gear), gear, expEarned, await gear.SparksItem!.ImageReference!.LoadCached());
}
