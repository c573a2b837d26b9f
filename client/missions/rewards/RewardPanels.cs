using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The panels of the reward pages.</summary>
[Panels]
public static class RewardPanels
{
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

    [Panel<PlayerExpRewardPVC, PlayerExpRewardPV>(StackName.Main)]
    public const string PlayerExpReward = "panels/PlayerExpReward";
}
