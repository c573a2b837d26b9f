/*
 * Takes events about sessions, skills, health, objectives, runs, quests, maps, crafting, friends
 * and missions. The tracking methods return nothing, so a caller learns of trouble only through
 * the result of Flush. Callers reach an implementation through Tracelog.Telemetry, which hands out
 * NullTelemetryService. A member added here must be added there too, or that class no longer
 * compiles.
 */
namespace OskelShared.Package.Utils;

/// <summary>Receives telemetry events.</summary>
public interface ITelemetryService
{
    void TrackPlayerJoinEvent(IPlayerContext player);
    void TrackPlayerLeaveEvent(IPlayerContext player, string leaveReason, TimeSpan timeOnline);
    void TrackSkillCancelledEvent(SkillContext skillCtx);
    void TrackSkillActivatedEvent(SkillContext skillCtx);
    void TrackSkillEndedEvent(SkillContext skillCtx);
    void TrackPlayerHealthEvent(IPlayerContext player, float amount, bool self);
    /// <summary>
    /// Carries the change in health before and after modification, so the effect of the modifiers
    /// can be read as the difference of the two.
    /// </summary>
    void TrackPlayerHealthModifierEvent(IPlayerContext player, float originalDiff, float modifiedDiff);
    void TrackObjectiveStartedEvent(IObjectiveContext objectiveCtx);
    void TrackObjectiveEndedEvent(IObjectiveContext objectiveCtx);
    /// <summary>
    /// The distance is a bare float in kilometres, whereas the map distance event below takes
    /// DistanceValue, which carries its own unit.
    /// </summary>
    void TrackRunEndedEvent(TimeSpan runTime, float teamRunDistanceKm);
    /// <summary>
    /// Role and item may each be null, so an implementation has to cope with a player who lacks
    /// either one.
    /// </summary>
    void TrackPlayerChangedRoleAndGear(string titlePlayerId, Role? role, InventoryItemInstance? itemInstance);
    void TrackQuestTaskProgressChanged(IEternalQuestTaskContext taskCtx, int initialProgress, int finalProgress);
    void TrackQuestTaskCompleted(IEternalQuestTaskContext taskCtx);
    void TrackQuestTaskRewardClaimed(IEternalQuestTaskContext taskCtx);
    void TrackQuestCompleted(IEternalQuestContext questCtx);
    void TrackQuestRewardClaimed(IEternalQuestContext questCtx);
    void TrackQuestLineCompleted(IEternalQuestLineContext questLineCtx);
    void TrackPlayerTraveledToMap(ISingleplayerMapContext mapCtx);
    void TrackPlayerMapExpired(ISingleplayerMapContext mapCtx);
    void TrackPlayerMapCompleted(ISingleplayerMapContext mapCtx);
    /// <summary>
    /// The path is null when the player did not reach the node along a connector.
    /// </summary>
    void TrackPlayerArrivedOnMapNode(IMapNodeContext mapNodeCtx, IMapPathConnectorContext? fromPathCtx);
    /// <summary>
    /// Passes both the step and the running total, so a receiver need not add up earlier events.
    /// </summary>
    void TrackPlayerDistanceTraveledOnMap(ISingleplayerMapContext mapCtx, DistanceValue addedDistance, DistanceValue totalDistance);
    void TrackPlayerClearedMapNode(IMapElementContext mapNodeCtx);
    void TrackPlayerWatchedRewardedAdForMapNode(IMapElementContext mapNodeCtx);
    void TrackPlayerClaimedBonusRewardsForWatchingAdForMapNode(IMapElementContext mapNodeCtx);
    void TrackPlayerStepsCounted(string titlePlayerId, DateTimeOffset sampleStart, DateTimeOffset sampleEnd, int stepsCounted);
    void TrackPlayerItemCrafted(IEternalPlayerContext playerCtx, BaseItem item, int craftedQuantity);
    void TrackPlayerGearUpgraded(IEternalPlayerContext playerCtx, InventoryItemInstance gearItemInstance, int newGearLevel, int newGearExp);
    void TrackPlayerSentFriendRequest(string fromTitlePlayerId, string toTitlePlayerId);
    void TrackPlayerAcceptedFriendRequest(string fromTitlePlayerId, string toTitlePlayerid);
    /// <summary>
    /// The two ids name the sides of the request, and the flag tells which of them deleted it.
    /// </summary>
    void TrackPlayerDeletedFriendRequest(string fromTitlePlayerId, string toTitlePlayerId, bool deletedBySender);
    void TrackPlayerRemovedOneOfTheirFriends(string titlePlayerId, string unfriendedTitlePlayerId);
    void TrackPlayerCreatedMissionInvitation(string titlePlayerId, string invitedTitlePlayerId, string partyCode);
    void TrackPlayerCancelledMissionInvitation(string titlePlayerId, string uninvitedTitlePlayerId, string partyCode);

    /// <summary>Sends the queued events; false on failure.</summary>
    Task<bool> Flush(CancellationToken cancellationToken = default);
}
