/*
 * Holds a gear and its earned sparks, and fills the page once the sparks picture is loaded.
 */
using Trailvex.Client.Player;

namespace Trailvex.Client.Missions;

public class GearExpRewardPVC : GenericRewardPVC<GearExpRewardPV>
{
    public Gear Gear { get; private set => SetInput(ref field, value); } = null!;
    public int ExpEarned { get; private set => SetInput(ref field, value); }

    public void SetRewardDetails(Gear gear, int expEarned) => (Gear, ExpEarned) = (gear, expEarned);

    /// <summary>
    /// The await is part of the arguments, so the page's texts, sound and count-up start after the
    /// load. The gear must have a sparks item with a picture.
    /// </summary>
    protected override async FrameTask Fill(GearExpRewardPV view) =>
        view.SetRewardDetails(
            playerController.GetGearInstance(Gear),
            Gear,
            ExpEarned,
            () => PlayerController.GetCountOfSparksForGear(Gear),
            await Gear.SparksItem!.ImageReference!.LoadCached());
}
