using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

// Finding one event in the cache.
public partial class EventsController
{
    [Authored] private GameEventGameDataAssetReference dailyTasksGameEvent = null!;
    [Authored] private GameEventGameDataAssetReference dailyLoginRewardsGameEvent = null!;
    [Authored] private GameEventGameDataAssetReference dailyStepsGameEvent = null!;
    [Authored] private GameEventGameDataAssetReference pulseGameEvent = null!;

    /// <inheritdoc cref="GetSpecificEventByRef"/>
    public FrameTask<GameEventDetail?> GetDailyTaskGameEventAsync(bool ignoreCache = false) => GetSpecificEventByRef(dailyTasksGameEvent, ignoreCache);

    /// <inheritdoc cref="GetSpecificEventByRef"/>
    public FrameTask<GameEventDetail?> GetDailyLoginRewardsEventAsync(bool ignoreCache = false) =>
        GetSpecificEventByRef(dailyLoginRewardsGameEvent, ignoreCache);

    /// <inheritdoc cref="GetSpecificEventByRef"/>
    public FrameTask<GameEventDetail?> GetDailyStepsEventAsync(bool ignoreCache = false) => GetSpecificEventByRef(dailyStepsGameEvent, ignoreCache);

    /// <inheritdoc cref="GetSpecificEventByRef"/>
    public FrameTask<GameEventDetail?> GetPulseEvent(bool ignoreCache = false) => GetSpecificEventByRef(pulseGameEvent, ignoreCache);

    /// <summary>Null when the player has no such event now.</summary>
    public async FrameTask<GameEventDetail?> GetSpecificEventByRef(GameEventGameDataAssetReference reference, bool ignoreCache = false)
    {
        if (await GetGameEvents(ignoreCache) is not { GameEvents.Count: > 0 })
            return null;
        var wanted = await reference.LoadCached();
        return CurrentEvents?.Find(detail => detail.ContentId == wanted.Id);
    }

    /// <summary>The event for the home banner and the events panel: the first cached one that is listed in this environment.</summary>
    public GameEventDetail? GetSuggestedGameEvent() =>
        CurrentEvents?.Find(detail => detail.Content?.ShouldDisplayOnEventsList(BootstrapperController.Instance.CurrentEnvironment) == true);

    /// <summary>The cached record of the same event, which a claim may have replaced; the given record when the cache has none.</summary>
    public GameEventDetail GetLatestRecord(GameEventDetail detail) => CurrentEvents?.Find(cached => cached.ContextId == detail.ContextId) ?? detail;
}
