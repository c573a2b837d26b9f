using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>A platform that is blocked until the player has thrown enough pulses.</summary>
public class MapNode_Platform_Obstacle : MapNode_Platform
{
    public ushort PulseCost = 5;
    public bool RequiredForClearing;

    /// <summary>When false, the bonus repeats the clearing rewards.</summary>
    public bool BonusRewardsDifferFromStandardRewards;

    /// <summary>The item that a watched ad gives; it opens the bonus rewards.</summary>
    public BaseItem? KeyToUnlockAdBonusRewards;

    [EternalPlayerContext, CollectionLength(MinCount = 1, AllowNullElements = false)]
    public List<BaseReward> RewardsForClearing = [];

    [EternalPlayerContext, CollectionLength(AllowNullElements = false)]
    public List<BaseReward> ConfiguredRewardsForWatchingAd = [];

    [JsonIgnore]
    public List<BaseReward> BonusRewardsForWatchingAd =>
        BonusRewardsDifferFromStandardRewards ? ConfiguredRewardsForWatchingAd : RewardsForClearing;
}
