using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

// Experience and the levels that it leads to. A failure is logged, and the display goes on.
public partial class RewardsController
{
    public PanelTypeAssetReference PlayerExpRewardPanelAssetRef = null!;
    public PanelTypeAssetReference ClaimLevelRewardsPanelAssetRef = null!;

    /// <summary>When the backend granted the last level. The totals in earlier rewards still include that level's cost.</summary>
    private DateTimeOffset? lastLevelUpTime;

    /// <summary>Shows the level-up screen, which claims the next level. Completes when it has closed.</summary>
    public FrameTask DisplayLevelUpPanel() => Display(pushed => InternalDisplayLevelUpPanel(pushed, playerExpEarned: 0));

    /// <summary>
    /// Sets the experience that the pages count up from. The cached value may already include the rewards: home can refresh it before a claim's
    /// response arrives. Rewards that carry no total leave it as it is.
    /// </summary>
    private void CacheExpBefore(List<PlayerExpRunReward> rewards)
    {
        if (rewards.MaxBy(reward => reward.PlayerExp) is not { PlayerExp: > 0 } last)
            return;
        var total = last.Timestamp <= lastLevelUpTime ? PlayerController.Instance.LocalPlayerExp : last.PlayerExp;
        DataStoreValues.CachedLocalPlayerExp = total - rewards.Sum(reward => reward.Quantity);
    }

    private async FrameTask InternalDisplayPlayerExpAndLevelingUpRewards(List<IPanelViewController> pushed, int playerExpEarned)
    {
        const string Method = nameof(InternalDisplayPlayerExpAndLevelingUpRewards);
        log.Info(
            $"<color=#FFFF00>[EXP]</color> {Method}: Entered method with playerExpEarned: {playerExpEarned}. CachedLocalPlayerExp: "
            + $"{DataStoreValues.CachedLocalPlayerExp}");
        try
        {
            var expBefore = DataStoreValues.CachedLocalPlayerExp;
            if (playerExpEarned > 0)
            {
                log.Info($"<color=#FFFF00>[EXP]</color> {Method}: Displaying player experience reward panel.");
                await Show<PlayerExpRewardPVC, PlayerExpRewardPV>(pushed, PlayerExpRewardPanelAssetRef, page => page.SetRewardDetails(playerExpEarned));
            }

            var hasClaimedLevel = false;
            if (PlayerController.IsPlayerLevelingUp(PlayerController.Instance, playerExpEarned))
            {
                log.Info($"{Method}: Player is leveling up, displaying level up panel.");
                hasClaimedLevel = await InternalDisplayLevelUpPanel(pushed, playerExpEarned);
            }

            // The next claim on the same screen counts on from this total. A claimed level has set its own.
            if (!hasClaimedLevel && playerExpEarned > 0)
                DataStoreValues.CachedLocalPlayerExp = expBefore + playerExpEarned;
        }
        catch (Exception e)
        {
            log.Error($"{Method}: Exception caught - {e.Message}");
        }

        log.Info($"<color=#FFFF00>[EXP]</color> {Method}: Exiting with panelPushCount: {pushed.Count}");
    }

    /// <summary>True when the player has claimed the level.</summary>
    private async FrameTask<bool> InternalDisplayLevelUpPanel(List<IPanelViewController> pushed, int playerExpEarned)
    {
        const string Method = nameof(InternalDisplayLevelUpPanel);
        log.Info($"{Method}: Entered method.");
        var hasClaimed = false;
        try
        {
            var player = PlayerController.Instance;
            var (level, oldExp) = (player.LocalPlayerLevel, DataStoreValues.CachedLocalPlayerExp);
            var newExp = Math.Max(player.LocalPlayerExp, oldExp + playerExpEarned); // after a claim the profile is not refreshed yet
            var (needed, neededNext) = (player.GetExperienceToNextLevel(level), player.GetExperienceToNextLevel(level + 1));
            var (oldRatValue, newRatValue) = (ShareOf(oldExp, needed), ShareOf(newExp - needed, neededNext));
            log.Info($"{Method}: oldExpTotal: {oldExp}, newExpTotal: {newExp}, expForNextLevel: {needed}, expForFollowingLevel: {neededNext}");
            log.Info($"{Method}: Calculated oldRatValue = {oldRatValue}, newRatValue = {newRatValue}");

            await PopPages(pushed); // the level-up screen is a popup, and must not show over the earlier reward pages
            log.Info($"{Method}: About to call PvcHelper.MainPVCActionThenPushModal<ClaimLevelRewardsPVC, ClaimLevelRewardsPV, PlayerLevelUpResponse>");
            var (displayed, answer) = await PVCHelper.Instance.MainPVCActionThenPushModal<ClaimLevelRewardsPVC, ClaimLevelRewardsPV, PlayerLevelUpResponse?>(
                ClaimLevelRewardsPanelAssetRef,
                screen =>
                {
                    (screen.OldLevel, screen.OldRatValue, screen.NewRatValue) = (level, oldRatValue, newRatValue);
                    pushed.Add(screen);
                });
            log.Info($"{Method}: PvcHelper.MainPVCActionThenPushModal completed with displayed: {displayed}, completionResult: {answer}");
            if (answer == null)
                return false;
            hasClaimed = true;
            lastLevelUpTime = answer.Rewards is [var first, ..] ? first.Timestamp : Time.UtcNow;
            ClientAnalyticsController.RecordCustomEventPlayerLevelUp(player.LocalPlayerLevel);
            // The new total includes the response's own experience rewards, which the display below adds again.
            DataStoreValues.CachedLocalPlayerExp = answer.NewPlayerExp - (answer.PlayerExpRewards ?? []).Sum(reward => reward.Quantity);
            await InternalDisplayRewards(pushed, answer, GetUnlockedMissionAreas(answer));
            await player.RefreshLocalPlayerInventory();
        }
        catch (OperationCanceledException) when (BackendClient.Session == null)
        {
            log.Info($"{Method}: The player has been logged out.");
        }
        catch (Exception e)
        {
            log.Error($"{Method}: Exception caught: {e.Message}");
        }
        finally
        {
            log.Info($"{Method}: Exiting with panelPushCount: {pushed.Count}");
        }

        return hasClaimed;
    }

    /// <summary>The unlocked areas, one for each title.</summary>
    private static List<MissionArea> GetUnlockedMissionAreas(PlayerLevelUpResponse response) => MissionAreasController.FilterForDuplicateTitles(
        [.. response.UnlockedMissionAreaIds.Distinct().Select(id => GameDataController.Instance.Get<MissionArea>(id)).OfType<MissionArea>()]);

    /// <summary>At the maximum level <paramref name="needed"/> is 0, and the bar is full.</summary>
    private static float ShareOf(int exp, int needed) => needed > 0 ? Math.Clamp((float)exp / needed, 0, 1) : 1;
}
