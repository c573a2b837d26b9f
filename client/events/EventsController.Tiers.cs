namespace Trailvex.Client.Events;

// The score tiers of an event, with their badges and colours.
public partial class EventsController
{
    /// <summary>By reward kind: currency, gear experience, anything else.</summary>
    public Color[] colors = [];

    /// <summary>The backgrounds of claimed rewards: by reward kind, then that of the rank rewards.</summary>
    public Color[] altColors = [];

    [Authored] private SpriteAssetReference xpIconReference = new("");
    [Authored] private SpriteAssetReference[] badgeIconReferences = [];
    [Authored] private SpriteAssetReference[] badgeIconLockedReferences = [];

    /// <summary>Null until the start-up has loaded it.</summary>
    public Sprite? xpIcon => xpIconReference.Cached;

    /// <summary>Indexed by tier in reward lists, and by reward kind on the score bar.</summary>
    public Sprite[] badgeIcons { get; private set; } = [];

    public Sprite[] badgeIconsLocked { get; private set; } = [];

    /// <summary>The index of the first unclaimed tier; the number of tiers when all are claimed.</summary>
    public static int GetEventScoreTier(GameEventDetail eventDetail) => eventDetail.ScoreBasedRewards.TakeWhile(reward => reward.Claimed).Count();

    /// <summary>Also 0 when no tier is claimable.</summary>
    public static int GetHighestClaimableEventScoreTier(GameEventDetail eventDetail) =>
        Math.Max(0, eventDetail.ScoreBasedRewards.FindLastIndex(reward => IsClaimable(reward, eventDetail.Score)));

    public static Sprite GetIconForTier(int tier) => Instance.badgeIcons[tier];

    public static Sprite GetIconForTier(GameEventScoreBasedRewardDetail tier) => Instance.badgeIcons[RewardKindOf(tier)];

    /// <summary>The locked badge while the score is below the tier.</summary>
    public static Sprite GetIconForTier(int currentScore, GameEventScoreBasedRewardDetail tier) =>
        currentScore < tier.ScoreRequiredToClaim ? Instance.badgeIconsLocked[RewardKindOf(tier)] : GetIconForTier(tier);

    public static Color GetColorForTier(GameEventScoreBasedRewardDetail tier) => Instance.colors[RewardKindOf(tier)];

    public static Color GetAltColorForTier(GameEventScoreBasedRewardDetail tier) => Instance.altColors[RewardKindOf(tier)];

    public async FrameTask LoadCachedAssetReferences()
    {
        await xpIconReference.LoadCached();
        badgeIcons = await FrameTask.WhenAll(badgeIconReferences.Select(reference => reference.LoadCached()));
        badgeIconsLocked = await FrameTask.WhenAll(badgeIconLockedReferences.Select(reference => reference.LoadCached()));
    }

    private static int RewardKindOf(GameEventScoreBasedRewardDetail tier) => tier switch
    {
        { CurrencyRewards.Count: > 0 } => 0,
        { GearExpRewards.Count: > 0 } => 1,
        _ => 2,
    };

    private async FrameTask ReleaseCachedAssetReferences()
    {
        await xpIconReference.ReleaseCached();
        await FrameTask.WhenAll(badgeIconReferences.Concat(badgeIconLockedReferences).Select(reference => reference.ReleaseCached()));
    }
}
