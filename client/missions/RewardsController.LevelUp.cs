/*
 * Ends a reward display with the experience page and, when the earned experience completes a
 * level, the level-up screen. What the player claims there goes through InternalDisplayRewards,
 * which leads back to the experience step, so several levels can follow one another within one
 * turn of Display. The steps share the pushed list, whose panels Display pops at the end, and
 * CachedLocalPlayerExp, which has to hold the total from before the reward until the pages have
 * been shown.
 */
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

    /// <summary>Shows the level-up screen, which claims the next level. Completes when it has closed.</summary>
    public FrameTask DisplayLevelUpPanel() => Display(pushed => InternalDisplayLevelUpPanel(pushed));

    /// <summary>
    /// The caller has to set Totals first, as the level check waits for it. The experience page
    /// comes before that wait, so the player has something to look at while the totals are still
    /// being fetched. With 0 experience the page is left out, but the level check still runs.
    /// </summary>
    private async FrameTask InternalDisplayPlayerExpAndLevelingUpRewards(List<IPanelViewController> pushed, int playerExpEarned)
    {
        const string Method = nameof(InternalDisplayPlayerExpAndLevelingUpRewards);
        log.Info(
            $"<color=#FFFF00>[EXP]</color> {Method}: Entered method with playerExpEarned: {playerExpEarned}. CachedLocalPlayerExp: "
            + $"{DataStoreValues.CachedLocalPlayerExp}");
        try
        {
            if (playerExpEarned > 0)
            {
                log.Info($"<color=#FFFF00>[EXP]</color> {Method}: Displaying player experience reward panel.");
                await Show<PlayerExpRewardPVC, PlayerExpRewardPV>(pushed, PlayerExpRewardPanelAssetRef, page => page.SetRewardDetails(playerExpEarned));
            }

            // A level that the player's totals can't show now is offered at home.
            if (await PVCHelper.Instance.CoverUntil(Totals) && PlayerController.IsPlayerLevelingUp(PlayerController.Instance, playerExpEarned))
            {
                log.Info($"{Method}: Player is leveling up, displaying level up panel.");
                await InternalDisplayLevelUpPanel(pushed);
            }

            // Catches up with the real total, also when no level was reached. DisplayLevelUpPanel
            // sets no starting total of its own, so its bar would otherwise start from an outdated
            // one.
            DataStoreValues.CachedLocalPlayerExp = PlayerController.Instance.LocalPlayerExp;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            // Swallowed so that InternalDisplayRewards can still mark the quests as stale after
            // this step. A cancellation passes through, and Display pops the panels in either
            // case.
            log.Error($"{Method}: Exception caught - {e.Message}");
        }

        log.Info($"<color=#FFFF00>[EXP]</color> {Method}: Exiting with panelPushCount: {pushed.Count}");
    }

    private async FrameTask InternalDisplayLevelUpPanel(List<IPanelViewController> pushed)
    {
        const string Method = nameof(InternalDisplayLevelUpPanel);
        log.Info($"{Method}: Entered method.");
        try
        {
            var player = PlayerController.Instance;
            // Read before the screen opens, because the claim happens there and these values
            // describe the level that is being completed.
            var (level, oldExp, newExp) = (player.LocalPlayerLevel, DataStoreValues.CachedLocalPlayerExp, player.LocalPlayerExp);
            var (needed, neededNext) = (player.GetExperienceToNextLevel(level), player.GetExperienceToNextLevel(level + 1));
            // The old share is measured against the current level, the new one against the next,
            // after the cost of the current level is taken off. With 100 needed, 200 needed next,
            // 80 before and 130 now, the bar goes from 0.8 to (130 - 100) / 200 = 0.15.
            var (oldRatValue, newRatValue) = (ShareOf(oldExp, needed), ShareOf(newExp - needed, neededNext));
            log.Info($"{Method}: oldExpTotal: {oldExp}, newExpTotal: {newExp}, expForNextLevel: {needed}, expForFollowingLevel: {neededNext}");
            log.Info($"{Method}: Calculated oldRatValue = {oldRatValue}, newRatValue = {newRatValue}");

            // PopPages also empties the list, so Display does not pop these pages a second time.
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
            // Without a claimed level there are no rewards to show. The screen is in the list by
            // now, so Display still pops it.
            if (answer == null)
                return;
            ClientAnalyticsController.RecordCustomEventPlayerLevelUp(player.LocalPlayerLevel);
            // Starts a new fetch of the totals for the claimed rewards, so the check for a further
            // level does not rely on those from before the claim.
            await InternalDisplayRewards(pushed, answer, GetUnlockedMissionAreas(answer));
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log.Error($"{Method}: Exception caught: {e.Message}");
        }
        finally
        {
            log.Info($"{Method}: Exiting with panelPushCount: {pushed.Count}");
        }
    }

    /// <summary>The unlocked areas, one for each title.</summary>
    private static List<MissionArea> GetUnlockedMissionAreas(PlayerLevelUpResponse response) => MissionAreasController.FilterForDuplicateTitles(
        [.. response.UnlockedMissionAreaIds.Distinct().Select(id => GameDataController.Instance.Get<MissionArea>(id)).OfType<MissionArea>()]);

    /// <summary>At the maximum level <paramref name="needed"/> is 0, and the bar is full.</summary>
    private static float ShareOf(int exp, int needed) => needed > 0 ? Math.Clamp((float)exp / needed, 0, 1) : 1;
}
