using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

public partial class EventsController
{
    [Authored] private GameEventGameDataAssetReference dailyTasksGameEvent = null!;
    [Authored] private GameEventGameDataAssetReference pulseGameEvent = null!;

    /// <summary>How far the last run has brought the event that is suggested to the player.</summary>
    public (GameEventDetail Event, int ScoreAtStart, int ScoreNow)? ActiveRunEventProgress { get; private set; }

    /// <summary>None when it is not running, or the backend refuses.</summary>
    public FrameTask<GameEventDetail?> GetDailyTaskGameEventAsync(bool ignoreCache = false) => GetSpecificEventByRef(dailyTasksGameEvent, ignoreCache);

    /// <inheritdoc cref="GetDailyTaskGameEventAsync"/>
    public FrameTask<GameEventDetail?> GetPulseEvent(bool ignoreCache = false) => GetSpecificEventByRef(pulseGameEvent, ignoreCache);

    public async FrameTask<GameEventDetail?> GetSpecificEventByRef(GameEventGameDataAssetReference reference, bool ignoreCache = false)
    {
        if (await GetGameEvents(ignoreCache) is not { GameEvents.Count: > 0 })
            return null;
        var wanted = await reference.LoadCached();
        return CurrentEvents?.Find(detail => detail.ContentId == wanted.Id);
    }

    public static int GetVariableAsInt(GameEventDetail detail, GameEventVariableDefinition var) => ((INumericValue)detail.GetValue(var)!).AsInt();

    public void ClearActiveRunEventProgress() => ActiveRunEventProgress = null;
}
