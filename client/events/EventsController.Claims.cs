using Trailvex.Client.Host;

namespace Trailvex.Client.Events;

// Claiming rewards. A claim replaces the cached record of its event.
public partial class EventsController
{
    private readonly HashSet<(string Event, string? Task, string Entry)> claimsUnderWay = [];

    /// <summary>
    /// Null when the request fails, after the error has been shown to the player. Also null, without a request, when the reward is claimed or being
    /// claimed: a screen that was opened during the claim still offers it.
    /// </summary>
    /// <param name="eventTaskContextId">Null for a score or rank reward of the event itself.</param>
    public async FrameTask<ClaimEventRewardsResponse?> ClaimGameEventRewards(string eventContextId, string rewardEntryId, string? eventTaskContextId = null)
    {
        log.Info($"Claiming game event rewards. EventContextId: {eventContextId}, EventTaskContextId: {eventTaskContextId}, RewardEntryId: {rewardEntryId}");
        var claim = (eventContextId, eventTaskContextId, rewardEntryId);
        if (IsClaimed(eventContextId, rewardEntryId, eventTaskContextId) || !claimsUnderWay.Add(claim))
            return null;
        try
        {
            if (await TryClaim(eventContextId, rewardEntryId, eventTaskContextId) is not { } response)
                return null;
            if (await GetGameEvents() is { } events)
                ReplaceCachedEvent(events, eventContextId, response.GameEvent!);
            return response;
        }
        finally
        {
            claimsUnderWay.Remove(claim);
        }
    }

    /// <summary>
    /// Claims the reached score rewards one by one and skips those that fail. The response holds the rewards of all successful
    /// claims; it is null when every claim failed or the event is unknown.
    /// </summary>
    public async FrameTask<ClaimEventRewardsResponse?> ClaimAllClaimableScoreBasedEventRewards(string eventContextId)
    {
        var events = await GetGameEvents();
        if (events?.GameEvents.Find(detail => detail.ContextId == eventContextId) is not { } gameEvent)
        {
            log.Warn($"No game event detail found for context id {eventContextId}. Cannot perform a claim on all available rewards.");
            return null;
        }

        var claimable = gameEvent.ScoreBasedRewards.FindAll(reward => IsClaimable(reward, gameEvent.Score));
        if (claimable.Count == 0)
        {
            log.Info($"Game event with context id {eventContextId} does not have any score-based rewards that are claimable.");
            return new() { GameEvent = gameEvent };
        }

        ClaimEventRewardsResponse? total = null;
        foreach (var reward in claimable)
        {
            log.Info($"Claiming game event rewards. EventContextId: {eventContextId}, RewardEntryId: {reward.RewardEntryId}");
            if (await TryClaim(eventContextId, reward.RewardEntryId, null) is not { } response)
                continue;
            response.AddRewards(total);
            total = response;
        }

        if (total != null)
            ReplaceCachedEvent(events, eventContextId, total.GameEvent!);
        return total;
    }

    /// <summary>Whether the cached record has the reward as claimed.</summary>
    private bool IsClaimed(string eventContextId, string rewardEntryId, string? eventTaskContextId)
    {
        var gameEvent = CurrentEvents?.Find(detail => detail.ContextId == eventContextId);
        return eventTaskContextId == null
            ? gameEvent?.ScoreBasedRewards.Find(reward => reward.RewardEntryId == rewardEntryId) is { Claimed: true }
            : gameEvent?.Tasks.Find(task => task.ContextId == eventTaskContextId)?.TaskRewards
                .Find(reward => reward.RewardEntryId == rewardEntryId) is { Claimed: true };
    }

    private async FrameTask<ClaimEventRewardsResponse?> TryClaim(string eventContextId, string rewardEntryId, string? eventTaskContextId)
    {
        try
        {
            return await EventsService.Instance.ClaimGameEventRewards(eventContextId, rewardEntryId, eventTaskContextId);
        }
        catch (RequestErrorException e)
        {
            ReportRefusedClaim(e);
            return null;
        }
    }

    /// <summary>Clears the cache when the event is no longer in the list.</summary>
    private void ReplaceCachedEvent(GetGameEventsResponse events, string eventContextId, GameEventDetail claimed)
    {
        var index = events.GameEvents.FindIndex(detail => detail.ContextId == eventContextId);
        if (index >= 0)
            events.GameEvents[index] = claimed;
        CachedGameEventsResponse = index >= 0 ? events : null;
        if (IsEventFinished(claimed))
            cachedGameEventsExpirationUtc = Time.UtcNow; // the backend lists a finished event first until all of it is claimed
    }
}
