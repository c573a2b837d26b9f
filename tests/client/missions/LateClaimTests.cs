using Trailvex.Client.Datastore;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;

namespace Trailvex.Client.Tests;

/// <summary>The response to a claim arrives after home has fetched the experience, which already includes the reward.</summary>
public sealed class LateClaimTests : IDisposable
{
    private readonly HomeStage stage = new();

    public LateClaimTests()
    {
        stage.Open();
        stage.Click("Not now");
        (stage.World.Profile.PlayerLevel, stage.World.Profile.PlayerExp) = (1, 0); // this level needs 300 experience, the next 400
    }

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(250)]
    [InlineData(150, 100)]
    public void Its_experience_counts_once(params int[] amounts)
    {
        var response = Grant(amounts);
        stage.Host.Run(stage.Home.TryCheckForLevelupAndDisplay());

        SeeOnlyTheExperiencePage(RewardsController.Instance.DisplayRewards(response), "250/300");
        Assert.Equal(250, DataStoreValues.CachedLocalPlayerExp);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Experience_that_a_level_has_used_up_does_not_count_again(bool arrivesDuringLevelUp)
    {
        var response = Grant(450);
        stage.Backend.Answer<BaseJsonObject>("UpgradePlayerLevel", _ =>
        {
            (stage.World.Profile.PlayerLevel, stage.World.Profile.PlayerExp) = (2, 150);
            return new PlayerLevelUpResponse { NewPlayerLevel = 2, NewPlayerExp = 150 };
        });
        var levelUp = stage.Home.TryCheckForLevelupAndDisplay();
        stage.Host.Step(0.05f, 120);
        FrameTask? display = arrivesDuringLevelUp ? RewardsController.Instance.DisplayRewards(response) : null;
        stage.Click("Next");
        stage.Host.Run(levelUp);

        SeeOnlyTheExperiencePage(display ?? RewardsController.Instance.DisplayRewards(response), "150/400");
        SeeOnlyTheExperiencePage(RewardsController.Instance.DisplayRewards(Grant(100)), "250/400");
        Assert.Equal(2, PlayerController.Instance.LocalPlayerLevel);
    }

    private ClaimEventRewardsResponse Grant(params int[] amounts) => new()
    {
        PlayerExpRewards = [.. amounts.Select(amount => new PlayerExpRunReward { Quantity = amount, PlayerExp = stage.World.Profile.PlayerExp += amount })],
    };

    private void SeeOnlyTheExperiencePage(FrameTask display, string total)
    {
        stage.Host.Step(0.1f, 15);
        Assert.Contains(total, WorldStage.TopTexts());
        WorldStage.PressTopButton();
        stage.Host.Step(0.1f, 15);
        Assert.Equal((true, "Home"), (display.IsCompleted, stage.Sight));
        Assert.Empty(stage.World.Errors);
    }
}
