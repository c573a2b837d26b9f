using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

// Claiming rewards. A claim replaces the cached record of its event.
public partial class EventsController
{
    // Each claim is known by the context id of its event or task, and its reward entry.
    private readonly HashSet<(string Context, string Entry)> claimsUnderWay = [];
    private readonly HashSet<(string Context, string Entry)> paidClaims = [];

    /// <summary>
    /// Null when the request fails, after the error has been shown to the player. Also null, without a request, when the reward is claimed or being
    /// claimed: a screen that was opened during the claim still offers it.
    /// </summary>
    /// <param name="eventTaskContextId">Null for a score or rank reward of the event itself.</param>
    public async FrameTask<ClaimEventRewardsResponse?> ClaimGameEventRewards(string eventContextId, string rewardEntryId, string? eventTaskContextId = null)
    {
        log.Info($"Claiming game event rewards. EventContextId: {eventContextId}, EventTaskContextId: {eventTaskContextId}, RewardEntryId: {rewardEntryId}");
        var claim = (eventTaskContextId ?? eventContextId, rewardEntryId);
        if (paidClaims.Contains(claim) || IsClaimed(eventContextId, rewardEntryId, eventTaskContextId) || !claimsUnderWay.Add(claim))
            return null;
        try
        {
            if (await TryClaim(eventContextId, rewardEntryId, eventTaskContextId) is not { } response)
                return null;
            ReplaceCachedEvent(eventContextId, response.GameEvent!);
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
            ReplaceCachedEvent(eventContextId, total.GameEvent!);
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

    /// <summary>The answer to a request from before a claim can arrive after the claim's own, and still offers the reward.</summary>
    private void MarkPaidClaims(GameEventDetail detail)
    {
        foreach (var reward in detail.ScoreBasedRewards)
            reward.Claimed |= paidClaims.Contains((detail.ContextId, reward.RewardEntryId));
        foreach (var reward in detail.RankBasedRewards)
            reward.Claimed |= paidClaims.Contains((detail.ContextId, reward.RewardEntryId));
        foreach (var task in detail.Tasks)
            foreach (var reward in task.TaskRewards)
                reward.Claimed |= paidClaims.Contains((task.ContextId, reward.RewardEntryId));
    }

    private async FrameTask<ClaimEventRewardsResponse?> TryClaim(string eventContextId, string rewardEntryId, string? eventTaskContextId)
    {
        try
        {
            var response = await PVCHelper.Instance.CoverUntil(
                EventsService.Instance.ClaimGameEventRewards(eventContextId, rewardEntryId, eventTaskContextId));
            paidClaims.Add((eventTaskContextId ?? eventContextId, rewardEntryId));
            return response;
        }
        catch (RequestErrorException e)
        {
            ReportFailedClaim(e);
            return null;
        }
    }

    private void ReplaceCachedEvent(string eventContextId, GameEventDetail claimed)
    {
        if (CurrentEvents is not { } events)
            return; // a logout has cleared the cache
        var index = events.FindIndex(detail => detail.ContextId == eventContextId);
        if (index >= 0)
            events[index] = claimed;
        if (index < 0 || IsEventFinished(claimed))
            MarkStale(); // the backend lists a finished event first until all of it is claimed
        HandleUpdatedGameEventsCachedList(events);
    }
}
