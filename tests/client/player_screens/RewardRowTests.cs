/*
 * Checks the rows in which three lists show the rewards of a run: the run list, the obstacle list
 * and the treasure list. They differ in which rewards they merge into one row and in how a row is
 * laid out. The constructor gives the player a little gear, some sparks, fragments and a recipe,
 * since rows also show how far a reward leads. Earned hosts the three handlers on one screen;
 * tests feed them through CreateOrUpdateFromPool, step some frames and read the rows.
 */
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class RewardRowTests : IDisposable
{
    private readonly WorldStage stage = new();
    private readonly Gear cleats = Assets.Get<Gear>("gear/GaleCleats");
    private readonly Gear kite = Assets.Get<Gear>("gear/LarkKite");
    private readonly BaseItem fragment = Assets.Get<BaseItem>("items/LarkKiteFragment");
    private readonly BaseItem pulse = Assets.Get<BaseItem>("items/Pulse");

    public RewardRowTests()
    {
        // Small amounts make the progress easy to follow: cleats at level 2 with 4 sparks, and 2
        // of the 10 fragments the recipe needs.
        stage.Profile.Assets = new()
        {
            InventoryItems =
            [
                new(cleats, "cleats", new Dictionary<string, string> { ["Level"] = "2" }, null),
                new(cleats.SparksItem!, "sparks", null, 4),
                new(fragment, "fragments", null, 2),
            ],
            Wallet = [],
            CraftingRecipes = [new() { RecipeId = "kite", CraftingInputs = new() { Items = [new() { ItemId = fragment.Id, Quantity = 10 }] } }],
        };
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_run_shows_what_it_has_earned_and_how_far_that_leads()
    {
        var list = stage.Host.Show<Earned>().RunRewards;
        // Seven rewards give six rows, because the last Pulse joins the first one.
        foreach (var reward in (RunReward[])
        [
            new ItemRunReward { Item = pulse, Quantity = 3 },
            new ItemRunReward { Item = fragment, Quantity = 3 },
            new CurrencyRunReward { CurrencyCode = "CN", Quantity = 120 },
            new PlayerExpRunReward { Quantity = 260 },
            new GearExpRunReward { GearId = cleats.Id, Quantity = 6 },
            new GearExpRunReward { GearId = kite.Id, Quantity = 2 }, // gear that the player doesn't own yet
            new ItemRunReward { Item = pulse, Quantity = 1 },
        ])
            list.CreateOrUpdateFromPool(reward);
        stage.Host.Step(0.1f, 10);

        // Pulse shows 3 + 1 = 4. The fragment row shows the 3 earned, then 5/10, which adds the 2
        // already owned. Gear that is not owned starts at Lv.1.
        Assert.Equal(
            "Pulse\n4\nLark Kite Fragment\n3\n5/10\nCoins\n120\nExperience\n260\nLv.4\nGale Cleats\n6\nLv.2\nLark Kite\n2\nLv.1",
            stage.Host.Texts());
        // Only the experience and the Gale Cleats rows show a level-up arrow.
        Assert.Equal([false, false, false, true, true, false], list.AllEntries.Select(row => ((RunRewardListItem)row).levelUpArrow.SceneObject.ActiveSelf));
        stage.Host.ExpectPicture("screens/reward-rows");
        Assert.Empty(stage.Errors);

        // The rows go back to the pool and are used again, so the new Pulse must start from its
        // own 2 and not add to the earlier 4.
        list.DespawnAll();
        list.CreateOrUpdateFromPool(new ItemRunReward { Item = pulse, Quantity = 2 });
        Assert.Equal("Pulse\n2", stage.Host.Texts());
    }

    [Fact]
    public void A_null_or_unknown_reward_logs_an_error_and_has_no_row()
    {
        var list = stage.Host.Show<Earned>().RunRewards;
        // Null and a type without a row are treated alike: each logs one error and returns null
        // instead of throwing, so the list stays empty.
        Assert.Null(list.CreateOrUpdateFromPool(null));
        Assert.Null(list.CreateOrUpdateFromPool(new Unheard()));
        Assert.Equal(2, stage.Errors.Count);
        Assert.Empty(list.AllEntries);
    }

    [Fact]
    public void Obstacle_and_treasure_lists_merge_rewards_differently()
    {
        RunReward[] rewards =
        [
            new PlayerExpRunReward { Id = "a", Quantity = 10 },
            new PlayerExpRunReward { Id = "b", Quantity = 20 },
            new ItemRunReward { Id = "c", Item = pulse, Quantity = 1 },
            new ItemRunReward { Id = "d", Item = pulse, Quantity = 2 },
            new CurrencyRunReward { Id = "e", CurrencyCode = "CN", Quantity = 5 },
            new CurrencyRunReward { Id = "f", CurrencyCode = "CN", Quantity = 7 },
        ];
        var earned = stage.Host.Show<Earned>();
        foreach (var reward in rewards)
            earned.Obstacle.CreateOrUpdateFromPool(reward);
        stage.Host.Step();
        // The obstacle list merges each kind: 10 + 20 experience, 1 + 2 Pulse and 5 + 7 coins.
        Assert.Equal("30 3 12", Amounts(earned.Obstacle));

        // This list also takes the position of the reward and the index of the last one.
        for (var i = 0; i < rewards.Length; i++)
            earned.Treasure.CreateOrUpdateFromPool(rewards[i], i, rewards.Length - 1);
        stage.Host.Step();
        // Here only the currency is merged, to 5 + 7 = 12; experience and items keep a row for
        // each reward, which makes five rows.
        Assert.Equal("10 20 1 2 12", Amounts(earned.Treasure));
        // The first row alone has no right bracket.
        Assert.Equal([false, true, true, true, true], earned.Treasure.AllEntries.Select(row => ((TreasureTooFarRewardListItem)row).rightBracket.ActiveSelf));
    }

    [Fact]
    public void Late_pictures_leave_a_row_alone_that_shows_something_else_by_then()
    {
        // Releases the cached pictures of the gear and its sparks so that they must load again,
        // which leaves a row waiting for them.
        stage.Host.Run(cleats.ImageReference!.ReleaseCached());
        stage.Host.Run(cleats.SparksItem!.ImageReference!.ReleaseCached());
        var list = stage.Host.Show<Earned>().RunRewards;
        list.CreateOrUpdateFromPool(new GearExpRunReward { GearId = cleats.Id, Quantity = 6 });
        Assert.Equal("", Amounts(list));
        // Gives the row back while its pictures are still loading, then asks for an equal reward.
        // The late load of the first use must not touch the reused row, which has to end with a
        // plain 6.
        list.DespawnAll();
        list.CreateOrUpdateFromPool(new GearExpRunReward { GearId = cleats.Id, Quantity = 6 });
        stage.Host.Step(0.1f, 5);
        Assert.Equal("6", Amounts(list));
    }

    /// <summary>
    /// Joins the amounts in row order. It works for all three lists because their rows share
    /// EarnedRewardListItem as a base.
    /// </summary>
    private static string Amounts(ListHandler list) => string.Join(' ', list.AllEntries.Select(row => ((EarnedRewardListItem)row).amountEarned.Text));

    /// <summary>
    /// A reward type that no list knows, to reach the error path.
    /// </summary>
    private sealed class Unheard : RunReward;

    private sealed class Earned : Component, ILayout<Earned>
    {
        public RunRewardListHandler RunRewards = null!;
        public AttackObstacleRewardListHandler Obstacle = null!;
        public TreasureTooFarRewardListHandler Treasure = null!;

        public static Element Layout(Earned v)
        {
            // A handler needs its content root and its row template before the first reward
            // arrives, so both are set while the layout is built. The same holds for the two lists
            // below.
            var run = Ui.Column().Back(Look.Card).Padding(20, 6).With(out v.RunRewards);
            (v.RunRewards.ContentRoot, v.RunRewards.template) = (run.Transform, Ui.Template<RunRewardListItem>());
            var obstacle = Ui.Row().Gap(24).With(out v.Obstacle);
            (v.Obstacle.ContentRoot, v.Obstacle.template) = (obstacle.Transform, Ui.Template<AttackObstacleRewardListItem>());
            var treasure = Ui.Row().Gap(12).With(out v.Treasure);
            (v.Treasure.ContentRoot, v.Treasure.template) = (treasure.Transform, Ui.Template<TreasureTooFarRewardListItem>());
            // The experience picture is not part of a reward, so each of the three handlers gets
            // it here.
            v.RunRewards.expSprite = v.Obstacle.expSprite = v.Treasure.expSprite = Assets.Get<Sprite>("art/tokens/xp");
            return Ui.Column(run, obstacle, treasure).Back(new(Palette.Paper)).Padding(20, 20).Gap(20).Fill();
        }
    }
}
