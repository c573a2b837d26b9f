/*
 * Feeds the experience page: SetRewardDetails stores the earned amount, and Fill passes it to the
 * view with the player's level and the experience needed.
 */
using Trailvex.Client.Datastore;

namespace Trailvex.Client.Missions;

public class PlayerExpRewardPVC : GenericRewardPVC<PlayerExpRewardPV>
{
    public int ExpAmount { get; set => SetInput(ref field, value); }

    public void SetRewardDetails(int expAmount) => ExpAmount = expAmount;

    protected override FrameTask Fill(PlayerExpRewardPV view)
    {
        var level = playerController.LocalPlayerLevel;
        // The total is a function, so the cached experience is read when the view calls it.
        view.SetRewardDetails(level, playerController.GetExperienceToNextLevel(level), ExpAmount, () => DataStoreValues.CachedLocalPlayerExp + ExpAmount);
        return FrameTask.CompletedTask;
    }
}
