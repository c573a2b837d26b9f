/*
 * Carries out map actions by changing the player's live map directly: the map passed in is the
 * object that PlayerMap.View returned, not a copy. The public Apply validates an action, the
 * private one finds the element and picks the handler, and the handler checks its conditions
 * before it changes state, takes items or grants rewards. An obstacle goes through a fixed order:
 * items clear it, then its rewards are claimed, then its bonus. Clearing a platform here is also
 * what lets PlayerMap.Walk continue past it.
 */
namespace Trailvex.Server;

/// <summary>
/// Applies what players do on their maps. Each action has its own result, also when it is refused. An expired map takes actions until the player
/// leaves it, so that an encounter that began in time can be finished.
/// </summary>
internal sealed class MapActions(Call call, SingleplayerPathroverMapDetail map)
{
    private ServerPlayer Player => call.Player;

    /// <summary>
    /// Turns a Refusal into this action's code and message, so the batch goes on. Other exceptions
    /// pass through and end the batch.
    /// </summary>
    public async FrameTask<MapActionResult> Apply(MapAction action)
    {
        var result = new MapActionResult { ActionType = action.Type };
        try
        {
            if (!CustomValidator.TryValidateObject(action, out _))
                throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid map action.");
            await Apply(action, result);
            // The handlers change the map's objects without PlayerMap noticing, so it must be
            // told. A refused action skips this.
            Player.Map.Touch();
        }
        catch (Refusal refusal)
        {
            (result.Code, result.Message) = (refusal.Code, refusal.Message);
        }
        return result;
    }

    /// <summary>
    /// Find checks the element's kind before a handler runs, so a handler can rely on its type.
    /// Milestones are found by their own id field, not by MapElementId.
    /// </summary>
    private FrameTask Apply(MapAction action, MapActionResult result) => action switch
    {
        SetPathMapAction => SetPath(Find<PlatformConnectionDetail>(action.MapElementId)),
        UseItemMapAction use => UseItem(Find<MapObstaclePlatformNodeDetail>(action.MapElementId), use.ItemInstanceId, result),
        ClaimClearedNodeRewardsMapAction => ClaimRewards(Find<MapObstaclePlatformNodeDetail>(action.MapElementId), result),
        ClaimAdRewardMapAction => ClaimAdRewards(Find<MapObstaclePlatformNodeDetail>(action.MapElementId), result),
        SelectTreasureMapAction select => SelectTreasure(Find<MapTreasurePlatformNodeDetail>(action.MapElementId), select.RewardOptionId, result),
        CollectMilestoneRewardMapAction collect => CollectMilestone(Find<MapCollectableMilestoneNodeDetail>(collect.MilestoneElementId), result),
        UpdateLastSeenStateMapAction => UpdateLastSeen(Find<MapElementDetail>(action.MapElementId)),
        _ => throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid map action."),
    };

    /// <summary>
    /// Sets the path that Walk takes when it leaves the platform. The choice stays open until
    /// another path from there has been walked: after some distance on A, choosing B is refused,
    /// while choosing A again still works.
    /// </summary>
    private static FrameTask SetPath(PlatformConnectionDetail path)
    {
        if (path.FromNode!.PathsFrom.Any(other => other != path && other.Distance > DistanceValue.Zero))
            throw NotNow("Another path has been taken here.");
        path.FromNode.ChosenPath = path;
        return default;
    }

    private async FrameTask UseItem(MapObstaclePlatformNodeDetail obstacle, string instanceId, MapActionResult result)
    {
        if (map.Player!.CurrentMapElementId != obstacle.ElementId)
            throw NotNow("Get there first.");
        // An unknown instance and one whose content isn't an Item get the same answer.
        if (Player.Inventory.GetItemInstance(instanceId) is not { Item: Item item } instance)
            throw new Refusal(PlayFabErrorCode.InsufficientFunds, "There is none left.");
        // Strongholds and barricades have separate conditions and failure messages. The context
        // type must match the obstacle's kind, because IsUsable casts the obstacle to it.
        if (obstacle is MapStrongholdObstaclePlatformNodeDetail
            ? !IsUsable<IMapStrongholdNodeContext>(item, item.SingleplayerMapStrongholdNodeUseItemCondition, obstacle)
            : !IsUsable<IMapBarricadeNodeContext>(item, item.SingleplayerMapBarricadeNodeUseItemCondition, obstacle))
            throw NotNow(obstacle is MapStrongholdObstaclePlatformNodeDetail
                ? item.SingleplayerMapStrongholdNodeUseItemConditionFailedMessage
                : item.SingleplayerMapBarricadeNodeUseItemConditionFailedMessage);

        await obstacle.UseItemAsync(instance);
        // Takes one unit, after the effect has been applied; an item that isn't used up stays as
        // it is.
        if (item.UsingItemConsumesOrDestroysIt)
            Tell(await Player.Inventory.Take([instance], 1), result);
        // Health of 0 clears the obstacle and 1 doesn't. The |= keeps an obstacle cleared once it
        // has been.
        obstacle.Cleared |= obstacle.Health < 1;
    }

    private async FrameTask ClaimRewards(MapObstaclePlatformNodeDetail obstacle, MapActionResult result)
    {
        if (!obstacle.Cleared)
            throw NotNow("It still stands.");
        // Comes before the flag and the grant, so that a refusal here leaves both undone.
        ClaimOnce(obstacle, "cleared");
        obstacle.RewardsClaimed = true;
        // Replaces the rewards that MapBuilder evaluated at the start with those really granted.
        result.Rewards = obstacle.Rewards = await Player.Grant(ContentOf(obstacle).RewardsForClearing);
    }

    private async FrameTask ClaimAdRewards(MapObstaclePlatformNodeDetail obstacle, MapActionResult result)
    {
        // The bonus needs a key defined in the content and comes only after the normal rewards
        // have been claimed.
        if (ContentOf(obstacle).KeyToUnlockAdBonusRewards is not { } key || !obstacle.RewardsClaimed)
            throw NotNow("There is no bonus here.");
        // Looks in the inventory itself, since AdBonusRewardsUnlocked is only as fresh as the last
        // View and an earlier action may have spent the key.
        if (Player.Inventory.GetItemInstances(key) is not { Count: > 0 } keys)
            throw new Refusal(PlayFabErrorCode.InsufficientFunds, $"{key.DisplayName} needed.");
        ClaimOnce(obstacle, "ad");
        // Any of the key's instances may pay, but the price is one unit in total.
        Tell(await Player.Inventory.Take(keys, 1), result);
        obstacle.AdBonusRewardsClaimed = true;
        result.Rewards = obstacle.AdRewards = await Player.Grant(ContentOf(obstacle).BonusRewardsForWatchingAd);
    }

    private async FrameTask SelectTreasure(MapTreasurePlatformNodeDetail treasure, string optionId, MapActionResult result)
    {
        if (map.Player!.CurrentMapElementId != treasure.ElementId)
            throw NotNow("Get there first.");
        // The option id is the content's RewardId, under which MapBuilder also lists the options.
        var option = ((MapNode_Platform_Treasure)map.Content!.elementsDict[treasure.ElementId]).RewardChoices.Find(choice => choice.RewardId == optionId)
            ?? throw new Refusal(PlayFabErrorCode.ContentNotFound, "There is no such reward.");
        ClaimOnce(treasure, "treasure");
        treasure.ChosenRewardId = optionId;
        // Walk stops at an uncleared platform, so choosing a treasure is what opens the way
        // onward.
        treasure.Cleared = true;
        result.Rewards = await Player.Grant([option.Reward!]);
    }

    private async FrameTask CollectMilestone(MapCollectableMilestoneNodeDetail milestone, MapActionResult result)
    {
        // PlayerMap sets this flag when the player's walk reaches the milestone. Collecting clears
        // it, so a second attempt ends here.
        if (!milestone.CanCollectReward)
            throw NotNow("There is nothing to collect.");
        ClaimOnce(milestone, "milestone");
        (milestone.CanCollectReward, milestone.CollectedReward) = (false, true);
        result.Rewards = await Player.Grant([((MapNode_Milestone_Collectable)map.Content!.elementsDict[milestone.ElementId]).Reward!]);
    }

    private static FrameTask UpdateLastSeen(MapElementDetail element)
    {
        // Copies the server's own distance, not one from the client. Other elements are accepted
        // without effect.
        if (element is PlatformConnectionDetail path)
            path.LastSeenDistance = path.Distance;
        return default;
    }

    /// <summary>
    /// A missing element and one of the wrong kind are refused alike, for example a treasure's id
    /// in an action for obstacles.
    /// </summary>
    private T Find<T>(string elementId) where T : MapElementDetail =>
        map.GetMapElement(elementId) as T ?? throw new Refusal(PlayFabErrorCode.ContentNotFound, "There is no such place on this map.");

    /// <summary>
    /// The cast holds because MapBuilder makes obstacle details only from obstacle content and
    /// gives them the same element id.
    /// </summary>
    private MapNode_Platform_Obstacle ContentOf(MapObstaclePlatformNodeDetail obstacle) =>
        (MapNode_Platform_Obstacle)map.Content!.elementsDict[obstacle.ElementId];

    /// <summary>
    /// The key joins map instance, element and kind of claim, so an obstacle's "cleared" and "ad"
    /// claims stay apart, and so do claims on different maps.
    /// </summary>
    private void ClaimOnce(MapElementDetail element, string what) => call.ClaimOnce($"map:{map.InstanceId}:{element.ElementId}:{what}");

    private static bool IsUsable<C>(Item item, ICondition? condition, MapObstaclePlatformNodeDetail obstacle) where C : class
    {
        var decision = Tracelog.Current.StartDecision("Use condition:");
        // A null condition counts as met, because null != false is true. The condition is tested
        // only if the item applies to this context type at all.
        var isUsable = item.ItemUsability.AppliesToContextType<C>() && condition?.TestIn((C)(object)obstacle, decision) != false;
        Tracelog.Current.EndDecision(decision);
        return isUsable;
    }

    /// <summary>
    /// Sorts what Take returned by the quantity left: using one of three reports the instance with
    /// 2 left as modified, and using the last one reports only its id as revoked.
    /// </summary>
    private static void Tell(List<InventoryItemInstance> taken, MapActionResult result)
    {
        result.ModifiedItemInstances.AddRange(taken.Where(instance => instance.Quantity > 0));
        result.RevokedItemInstances.AddRange(taken.Where(instance => instance.Quantity == 0).Select(instance => instance.InstanceId!));
    }

    private static Refusal NotNow(string message) => new(PlayFabErrorCode.InvalidRequest, message);
}
