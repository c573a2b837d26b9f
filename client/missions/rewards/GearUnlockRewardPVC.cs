/*
 * Holds the unlocked gear and fills its page once both pictures are loaded.
 */
namespace Trailvex.Client.Missions;

public class GearUnlockRewardPVC : GenericRewardPVC<GearUnlockRewardPV>
{
    public Gear UnlockedGear { get; set => SetInput(ref field, value); } = null!;

    public void SetRewardDetails(Gear gear) => UnlockedGear = gear;

    protected override async FrameTask Fill(GearUnlockRewardPV view)
    {
        // Both loads are started before the wait, so it lasts as long as the slower one. Both
        // pictures must exist.
        var (gearImage, sparkIcon) = await FrameTask.WhenAll(UnlockedGear.ImageReference!.LoadCached(), UnlockedGear.SparksItem!.ImageReference!.LoadCached());
        view.SetRewardDetails(UnlockedGear, gearImage, sparkIcon);
    }
}
