/*
 * Walks through the pages that LevelRewardPVC shows for a new level and checks that the last one
 * claims it. The constructor sets the wallet and the backend's answer and fetches the panel; each
 * test hands over its rewards before pushing the panel. See then checks one page and moves on, so
 * its calls must follow the page order.
 */
using Trailvex.Client.PlayerScreens;

namespace Trailvex.Client.Tests;

public sealed class LevelPagesTests : IDisposable
{
    private readonly WorldStage stage = new();
    private readonly Gear cleats = Assets.Get<Gear>("gear/GaleCleats");
    private readonly LevelRewardPVC pages;

    public LevelPagesTests()
    {
        stage.SetCoins(100);
        stage.Backend.Answer("UpgradePlayerLevel", new PlayerLevelUpResponse { NewPlayerLevel = 5 });
        pages = SceneObject.FindAll<LevelRewardPVC>()[0];
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Each_reward_has_a_page_and_the_last_one_raises_the_level()
    {
        // The rewards are given as coins, gear, sparks, but the pages come as sparks, gear, coins,
        // with the mission last.
        pages.SetRewardsToDisplay(new(
        [
            new VirtualCurrencyReward { Quantity = new IntValue(50), Currency = new VirtualCurrencyValue(Assets.Get<VirtualCurrency>("currencies/Coins")) },
            new ItemReward { Item = new ItemValue(cleats) },
            new GearExpReward { Quantity = new IntValue(3), Gear = new GearValue(cleats) },
        ]));
        pages.SetMissionsToDisplay(new([Assets.Get<MissionArea>("areas/MillLane")]));
        stage.Push("LevelReward");
        See("Gale Cleats SPARKS", "3/8", "level-sparks");
        See("Gale Cleats", "Unlocked", "level-gear");
        // The page shows the new balance: 100 coins from the constructor plus the reward of 50.
        See("Coins", "150", "level-coins");
        See("Mission Unlocked", "Mill Lane", "level-mission");

        // The click on Next in the last See leaves the final page, which must claim the level
        // exactly once and close the panel.
        Assert.Equal(1, stage.Backend.CountOf("UpgradePlayerLevel"));
        Assert.DoesNotContain("LevelReward", stage.Sight());
    }

    [Fact]
    public void A_reward_without_a_page_says_so()
    {
        pages.SetRewardsToDisplay(new([new PlayerExpReward()]));
        stage.Push("LevelReward");
        Assert.Contains(stage.Errors, error => error.Contains("PlayerExpReward is not a reward that has a display setup!"));
    }

    /// <summary>
    /// Clicking Next is part of the check, and the 20 steps of 0.1 give the next page two seconds
    /// to come in before it is read.
    /// </summary>
    private void See(string title, string detail, string picture)
    {
        Assert.Contains(title, stage.Host.Texts());
        Assert.Contains(detail, stage.Host.Texts());
        stage.Host.ExpectPicture($"screens/{picture}");
        stage.Host.Click("Next");
        stage.Host.Step(0.1f, 20);
    }
}
