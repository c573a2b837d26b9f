/*
 * Drops each event and reports success, so game code can send telemetry without first checking
 * whether a receiver exists. Tracelog creates one instance and returns it from its Telemetry
 * property, whose setter ignores what is assigned. As the class has no fields, that one instance
 * can serve any number of callers, and no order of calls matters: Flush gives the same answer
 * before, between and after events.
 */
namespace OskelShared.Package.Utils;

/// <summary>
/// Keep this class free of state. The instance in Tracelog is static, so a field added here would
/// be shared by the whole process.
/// </summary>
public sealed class NullTelemetryService : ITelemetryService
{
    /// <summary>
    /// The arguments of this and the other tracking methods are not looked at, so a null context
    /// does not throw here. The caller still evaluates them before the call, so costly expressions
    /// in an argument list are paid for even though the event is dropped.
    /// </summary>
    public void TrackPlayerJoinEvent(IPlayerContext player) { }
    public void TrackPlayerLeaveEvent(IPlayerContext player, string leaveReason, TimeSpan timeOnline) { }
    public void TrackSkillCancelledEvent(SkillContext skillCtx) { }
    public void TrackSkillActivatedEvent(SkillContext skillCtx) { }
    public void TrackSkillEndedEvent(SkillContext skillCtx) { }
    public void TrackPlayerHealthEvent(IPlayerContext player, float amount, bool self) { }
    public void TrackPlayerHealthModifierEvent(IPlayerContext player, float originalDiff, float modifiedDiff) { }
    public void TrackObjectiveStartedEvent(IObjectiveContext objectiveCtx) { }
    public void TrackObjectiveEndedEvent(IObjectiveContext objectiveCtx) { }
    public void TrackRunEndedEvent(TimeSpan runTime, float teamRunDistanceKm) { }
    public void TrackPlayerChangedRoleAndGear(string titlePlayerId, Role? role, InventoryItemInstance? itemInstance) { }
    public void TrackQuestTaskProgressChanged(IEternalQuestTaskContext taskCtx, int initialProgress, int finalProgress) { }
    public void TrackQuestTaskCompleted(IEternalQuestTaskContext taskCtx) { }
    public void TrackQuestTaskRewardClaimed(IEternalQuestTaskContext taskCtx) { }
    public void TrackQuestCompleted(IEternalQuestContext questCtx) { }
    public void TrackQuestRewardClaimed(IEternalQuestContext questCtx) { }
    public void TrackQuestLineCompleted(IEternalQuestLineContext questLineCtx) { }
    public void TrackPlayerTraveledToMap(ISingleplayerMapContext mapCtx) { }
    public void TrackPlayerMapExpired(ISingleplayerMapContext mapCtx) { }
    public void TrackPlayerMapCompleted(ISingleplayerMapContext mapCtx) { }
    public void TrackPlayerArrivedOnMapNode(IMapNodeContext mapNodeCtx, IMapPathConnectorContext? fromPathCtx) { }
    public void TrackPlayerDistanceTraveledOnMap(ISingleplayerMapContext mapCtx, DistanceValue addedDistance, DistanceValue totalDistance) { }
    public void TrackPlayerClearedMapNode(IMapElementContext mapNodeCtx) { }
    public void TrackPlayerWatchedRewardedAdForMapNode(IMapElementContext mapNodeCtx) { }
    public void TrackPlayerClaimedBonusRewardsForWatchingAdForMapNode(IMapElementContext mapNodeCtx) { }
    public void TrackPlayerStepsCounted(string titlePlayerId, DateTimeOffset sampleStart, DateTimeOffset sampleEnd, int stepsCounted) { }
    public void TrackPlayerItemCrafted(IEternalPlayerContext playerCtx, BaseItem item, int craftedQuantity) { }
    public void TrackPlayerGearUpgraded(IEternalPlayerContext playerCtx, InventoryItemInstance gearItemInstance, int newGearLevel, int newGearExp) { }
    public void TrackPlayerSentFriendRequest(string fromTitlePlayerId, string toTitlePlayerId) { }
    public void TrackPlayerAcceptedFriendRequest(string fromTitlePlayerId, string toTitlePlayerid) { }
    public void TrackPlayerDeletedFriendRequest(string fromTitlePlayerId, string toTitlePlayerId, bool deletedBySender) { }
    public void TrackPlayerRemovedOneOfTheirFriends(string titlePlayerId, string unfriendedTitlePlayerId) { }
    public void TrackPlayerCreatedMissionInvitation(string titlePlayerId, string invitedTitlePlayerId, string partyCode) { }
    public void TrackPlayerCancelledMissionInvitation(string titlePlayerId, string uninvitedTitlePlayerId, string partyCode) { }
    /// <summary>
    /// Nothing is ever queued, so there is nothing that could fail to be sent, and true keeps
    /// callers from taking the missing receiver for a failed delivery. The task is already
    /// complete, so awaiting it does not suspend. The token is not read: even a cancelled one gives
    /// true, not an exception.
    /// </summary>
    public Task<bool> Flush(CancellationToken cancellationToken = default) => Task.FromResult(true);
}
