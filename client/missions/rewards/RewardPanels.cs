/*
 * Ties each reward page's controller and view to a panel path on the main stack, by way of
 * attributes on string constants.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

[Panels]
public static class RewardPanels
{
    /// <summary>
    /// As a constant, the path is compiled into the code that uses it, so that code must be rebuilt
    /// after a change.
    /// </summary>
    [Panel<CurrencyRewardPVC, CurrencyRewardPV>(StackName.Main)]
    public const string CurrencyReward = "panels/CurrencyReward";

    [Panel<GearUnlockRewardPVC, GearUnlockRewardPV>(StackName.Main)]
    public const string GearUnlockReward = "panels/GearUnlockReward";

    [Panel<GearFragmentRewardPVC, GearFragmentRewardPV>(StackName.Main)]
    public const string GearFragmentReward = "panels/GearFragmentReward";

    [Panel<GearExpRewardPVC, GearExpRewardPV>(StackName.Main)]
    public const string GearExpReward = "panels/GearExpReward";

    [Panel<ItemRewardPVC, ItemRewardPV>(StackName.Main)]
    public const string ItemReward = "panels/ItemReward";

    [Panel<MissionAreaUnlockRewardPVC, MissionAreaUnlockRewardPV>(StackName.Main)]
    public const string MissionAreaUnlockReward = "panels/MissionAreaUnlockReward";

    /// <summary>
    /// The controller comes first and the view second, the same pair as in the base class of
    /// PlayerExpRewardPV.
    /// </summary>
    [Panel<PlayerExpRewardPVC, PlayerExpRewardPV>(StackName.Main)]
    public const string PlayerExpReward = "panels/PlayerExpReward";
}
