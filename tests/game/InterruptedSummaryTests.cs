/*
 * Forces a logout at different points after a run summary and checks that the boot screen appears
 * with an empty error log. ShowSummary makes up the result of a run and opens the panel, so no run
 * has to be played. One test stops at a chosen follow-up page, the other logs out while answers
 * are held back.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Game.Tests;

/// <summary>A forced logout removes the run summary while it waits for one of the pages that follow it.</summary>
public sealed class InterruptedSummaryTests
{
    /// <summary>
    /// Experience and finished runs decide which pages follow: 100 and 0 stop at PlayerExpReward,
    /// 300 reaches ClaimLevelRewards, and 100 with 2 runs goes on to ThreeButtonPopup.
    /// </summary>
    [Theory]
    [InlineData(100, 0, "PlayerExpReward")]
    [InlineData(300, 0, "ClaimLevelRewards")]
    [InlineData(300, 2, "ClaimLevelRewards")] // the pace feedback would come next
    [InlineData(100, 2, "ThreeButtonPopup")]
    public void A_logout_leads_to_the_boot_screen_without_an_error(int experience, int runsFinished, string page)
    {
        using var game = PlayedGame.AtHome();
        OskelPlayerPrefs.RunsFinishedLocal = runsFinished;
        game.Learn(experience);
        ShowSummary(game, experience);
        game.WaitFor("Next");
        game.Press("Next");
        game.PressBackUntil(() => PlayedGame.Panel == page);
        Assert.Equal(page, PlayedGame.Panel);

        using var log = new EngineLogTail();
        AuthenticationManagementController.Instance.LogoutAndRestartAsync(forcedLogout: true).Forget();
        game.WaitFor("New User");
        Assert.Empty(log.Errors);
    }
    [Fact]
    public void A_logout_while_the_rewards_are_listed_leads_to_the_boot_screen_without_an_error()
    {
        using var game = PlayedGame.AtHome();
        using var log = new EngineLogTail();
        game.Line.Hold();
        ShowSummary(game, experience: 100);
        game.WaitFor("Next");
        game.Press("Next");

        AuthenticationManagementController.Instance.LogoutAndRestartAsync(forcedLogout: true).Forget();
        game.WaitFor("New User");
        // The held answers arrive when the summary is gone, and the three seconds after it give
        // them time to cause an error before the log is read.
        game.Line.Release();
        game.Play(3);

        Assert.Empty(log.Errors);
    }

    private static void ShowSummary(PlayedGame game, int experience)
    {
        // Set before the panel is pushed, because the summary is opened without any arguments.
        RewardsController.Instance.LastMatchDetails = new()
        {
            MissionAreaId = MissionAreasController.Instance.CurrentMissionArea!.Id,
            Rewards = [new PlayerExpRunReward { Quantity = experience, PlayerExp = experience }],
        };
        game.Host.Run(PVCHelper.Instance.ClearThenPushMain(new("panels/RunSummary")).AsFrameTask());
    }
}
