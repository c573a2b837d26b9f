using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;

namespace Trailvex.Client.Tests;

public sealed class RewardShowTests : IDisposable
{
    private readonly WorldStage stage = new();
    private readonly Gear kite = Assets.Get<Gear>("gear/LarkKite");

    public RewardShowTests()
    {
        (stage.Profile.PlayerLevel, stage.Profile.PlayerExp) = (1, 40);
        stage.SetCoins(100);
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Each_reward_has_a_page_and_none_is_left_behind()
    {
        var answer = new GetRunRewardsResponse
        {
            CurrencyRewards = [new() { CurrencyCode = "CN", Quantity = 5 }, new() { CurrencyCode = "CN", Quantity = 7 }],
            ItemRewards =
            [
                Item(kite), Item("items/SunSpark", 3), Item(kite), Item("items/Pulse", 1), Item("items/LarkKiteFragment", 2), Item("items/Pulse", 1),
            ],
            PlayerExpRewards = [new() { Quantity = 60 }],
        };
        Grant(answer);
        var show = RewardsController.Instance.DisplayRewards(answer, [Assets.Get<MissionArea>("areas/MillLane")]);
        Assert.False(RewardsController.Instance.RunningDisplay.IsCompleted);
        See("coins", "Coins\n12\nYou have\n112");
        See("gear", "Lark Kite\nIt's yours\nLv.1\n0/8");
        See("sparks", "Sun Spark\n3\nLv.1\n3/8");
        See("item", "Pulse\n2");
        See("fragments", "Lark Kite Fragment\n2\nYou have\n2");
        See("mission", "A new road\nMill Lane");
        See("experience", "XP\n+60\nLEVEL\n1\n100/300");
        stage.Host.Step(0.1f, 5); // all pages close together
        Assert.True(show.IsCompleted);
        Assert.Equal("", stage.Sight());
        Assert.True(RewardsController.Instance.RunningDisplay.IsCompleted);
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void Sparks_of_gear_at_its_highest_level_lead_to_no_further_one()
    {
        stage.Profile.Assets!.InventoryItems!.Add(new(kite, "kite", new Dictionary<string, string> { ["Level"] = $"{kite.GearLevels.Count}" }, null));
        RewardsController.Instance.DisplayRewards(Grant(new() { ItemRewards = [Item("items/LarkSpark", 3)] })).Forget();
        stage.Host.Step(0.1f, 15);

        var bar = SceneObject.FindAny<GearProgressLine>()!.GearExpSlider;
        Assert.Equal(("Lark Spark\n3\nLv.20\n3\nNext", bar.Max), (WorldStage.TopTexts(), bar.Value));
    }

    [Fact]
    public void After_a_run_sparks_get_a_page_and_pulses_do_not()
    {
        var show = RewardsController.Instance.DisplayRewards(0, [Item("items/Pulse", 4), Item("items/SunSpark", 3)]);
        stage.Host.Step(0.1f, 15);
        Assert.StartsWith("Sun Spark", stage.Host.Texts());
        stage.Host.Click("Next");
        stage.Host.Run(show);
        Assert.Equal("", stage.Sight());
    }

    [Fact]
    public void A_page_that_is_covered_by_the_next_keeps_its_figures()
    {
        RewardsController.Instance.DisplayRewards(Grant(new()
        {
            CurrencyRewards = [new() { CurrencyCode = "CN", Quantity = 5 }],
            ItemRewards = [Item("items/Pulse", 1)],
        })).Forget();
        stage.Host.Step(0.1f, 15);
        var coins = SceneObject.FindAll<CurrencyRewardPV>().Single();
        coins.OnContinue();
        for (var frame = 0; frame < 15; frame++)
        {
            stage.Host.Step(0.1f);
            Assert.Equal("105", coins.TotalCurrency.Text);
        }

        Assert.Equal("CurrencyReward ItemReward", stage.Sight());
    }

    [Fact]
    public void Two_rewards_of_one_kind_each_fill_the_same_page()
    {
        var show = RewardsController.Instance.DisplayRewards(
            Grant(new() { CurrencyRewards = [new() { CurrencyCode = "CN", Quantity = 5 }, new() { CurrencyCode = "MD", Quantity = 2 }] }));
        foreach (var texts in new[] { "Coins\n5\nYou have\n105\nNext", "Medals\n2\nYou have\n2\nNext" })
        {
            stage.Host.Step(0.1f, 15);
            Assert.Equal(texts, stage.Host.Texts());
            stage.Host.Click("Next");
        }

        stage.Host.Run(show);
        Assert.Equal("", stage.Sight());
    }

    [Fact]
    public void A_second_claim_adds_to_the_experience_of_the_first()
    {
        foreach (var total in new[] { "100/300", "160/300" })
        {
            stage.Profile.PlayerExp += 60;
            stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory()); // as the summary does
            var show = RewardsController.Instance.DisplayRewards(60, null);
            stage.Host.Step(0.1f, 15);
            Assert.Contains(total, stage.Host.Texts());
            stage.Host.Click("Next");
            stage.Host.Run(show);
        }
    }

    [Fact]
    public void After_a_run_whose_totals_could_not_be_fetched_a_page_shows_none()
    {
        stage.Backend.Refuse("LookupPlayerProfile", PlayFabErrorCode.ConnectionError);
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory()); // as the summary does
        RewardsController.Instance.DisplayRewards(60, null).Forget();
        stage.Host.Step(0.1f, 15);

        Assert.Contains("+60", stage.Host.Texts());
        Assert.DoesNotContain("/300", stage.Host.Texts());
    }

    [Fact]
    public void A_display_that_waits_for_its_turn_leaves_the_running_one_its_experience()
    {
        stage.Profile.PlayerExp = 290; // ten short of the next level
        var coins = new CurrencyRunReward { CurrencyCode = "CN", Quantity = 5 };
        var first = RewardsController.Instance.DisplayRewards(new MapActionResult { Rewards = [coins, new PlayerExpRunReward { Quantity = 250 }] });
        stage.Host.Step(0.1f, 15);
        RewardsController.Instance.DisplayRewards(new MapActionResult { Rewards = [coins] }).Forget();

        foreach (var page in new[] { "Coins", "290/300" })
        {
            Assert.Contains(page, stage.Host.Texts());
            WorldStage.PressTopButton();
            stage.Host.Step(0.1f, 15);
        }

        Assert.Equal((true, "CurrencyReward"), (first.IsCompleted, stage.Sight()));
    }

    [Fact]
    public void The_level_bar_of_a_claim_ends_at_what_is_left_over()
    {
        var player = PlayerController.Instance;
        var leftOver = player.GetExperienceToNextLevel(2) / 2;
        var earned = player.GetExperienceToNextLevel(1) - stage.Profile.PlayerExp + leftOver;
        stage.Profile.PlayerExp += earned;
        stage.Host.Run(player.RefreshLocalPlayerInventory());
        RewardsController.Instance.DisplayRewards(earned, null).Forget();
        stage.Host.Step(0.1f, 15);
        stage.Host.Click("Next");
        stage.Host.Step(0.1f, 100);

        Assert.Equal(0.5f, SceneObject.FindAny<ClaimLevelRewardsPV>()!.playerLevelProgress.ProgressValue, 2);
    }

    [Fact]
    public void Earned_rewards_are_listed_with_an_amount_or_a_picture()
    {
        var list = stage.Host.Show<PreRewardListHandler>();
        list.CreateOrUpdateFromPool(new CurrencyRunReward { CurrencyCode = "CN", Quantity = 0 });
        list.CreateOrUpdateFromPool(Item(kite));
        list.CreateOrUpdateFromPool(new GearExpRunReward { GearId = kite.Id, Quantity = 3 });
        list.CreateOrUpdateFromPool(new PlayerExpRunReward { Quantity = 60 });
        stage.Settle();

        Assert.Equal("+0\n+3\n+60", stage.Host.Texts());
        Assert.Equal(
            ["coin", "larkkite", "lark", "xp"],
            list.AllEntries.Cast<PreRewardListItem>().Select(row => (row.CurrencyBar.ActiveSelf ? row.CurrencyIcon : row.Icon).Sprite!.Name));
        Assert.Throws<UnhandledGameStateException>(() => list.CreateOrUpdateFromPool(new ItemRunReward()));
    }

    private static ItemRunReward Item(string item, int quantity) => new() { Item = Assets.Get<BaseItem>(item), Quantity = quantity };
    private static ItemRunReward Item(Gear gear) => new() { Item = gear, Quantity = 1 };

    /// <summary>Adds the rewards to the profile, as the service does before it answers.</summary>
    private GetRunRewardsResponse Grant(GetRunRewardsResponse answer)
    {
        var assets = stage.Profile.Assets!;
        foreach (var money in (answer.CurrencyRewards ?? []).GroupBy(reward => reward.Currency!))
        {
            var owned = assets.Wallet!.Find(entry => entry.Currency == money.Key)?.Quantity ?? 0;
            assets.Wallet.RemoveAll(entry => entry.Currency == money.Key);
            assets.Wallet.Add(new() { CurrencyId = money.Key.Id, Quantity = owned + money.Sum(reward => reward.Quantity) });
        }
        foreach (var items in (answer.ItemRewards ?? []).GroupBy(reward => reward.Item!))
            assets.InventoryItems!.Add(new(items.Key, items.Key.Id, null, items.Sum(reward => reward.Quantity)));
        stage.Profile.PlayerExp += (answer.PlayerExpRewards ?? []).Sum(reward => reward.Quantity);
        return answer;
    }

    /// <summary>Checks the topmost page's texts and picture, then presses its last button.</summary>
    private void See(string picture, string texts)
    {
        stage.Host.Step(0.1f, 15);
        Assert.Equal(texts + "\nNext", WorldStage.TopTexts());
        stage.Host.ExpectPicture($"screens/reward-{picture}");
        WorldStage.PressTopButton();
    }
}
