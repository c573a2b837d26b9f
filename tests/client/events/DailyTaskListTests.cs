/*
 * Checks how daily tasks and their rewards appear in rows, cards and the full screen. The list
 * handlers are shown alone on a WorldStage and filled through their pooling methods, with the
 * resulting labels read back as one text. The screen test instead opens the panel and presses its
 * button, with a backend that answers with no events.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Host;

namespace Trailvex.Client.Tests;

public sealed class DailyTaskListTests : IDisposable
{
    private readonly WorldStage stage = new();
    private readonly GameEventDetail daily = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// A reward needs 5 points. With 3 the wheel stands at 3 / 5 = 0.6; with 7 both count and wheel
    /// stop at the goal, giving 5 and 1. The button takes a tap only while the reward is reached
    /// but unclaimed, and after the claim just the name is left.
    /// </summary>
    [Theory]
    [InlineData(3, false, "3\nRun\n250", 0.6f, false)]
    [InlineData(7, false, "5\nRun\nClaim", 1, true)]
    [InlineData(7, true, "Run", 1, false)]
    public void A_task_row_shows_its_state(int points, bool isClaimed, string texts, float fill, bool takesTap)
    {
        var list = stage.Host.Show<DailyTaskPanelListHandler>();
        list.CreateOrUpdateFromPool(daily, RunTask(points, isClaimed));
        var row = (DailyTaskPanelListItem)list.AllEntries[0];
        Assert.Equal((texts, fill, takesTap), (TextsOf(row), row.progressWheel.FillAmount, row.button.Enabled));
    }

    /// <summary>
    /// Here a reached goal keeps its amount where the other list offers a claim.
    /// </summary>
    [Theory]
    [InlineData(3, false, "3\nRun\n250")]
    [InlineData(7, false, "5\nRun\n250")]
    [InlineData(7, true, "Run")]
    public void The_list_without_claims_shows_progress_only(int points, bool isClaimed, string texts)
    {
        var list = stage.Host.Show<DailyTaskListHandler>();
        list.CreateOrUpdateFromPool(daily, RunTask(points, isClaimed), 0);
        Assert.Equal(texts, TextsOf(list));
    }

    [Fact]
    public void Reward_cards_say_amount_or_unlock_and_gear_has_its_role()
    {
        var (list, kite, two) = (stage.Host.Show<DailyTasksRewardListHandler>(), Assets.Get<Gear>("gear/LarkKite"), new IntValue(2));
        BaseReward[] rewards =
        [
            new GearExpReward { Quantity = two, Gear = new GearValue(kite) },
            new ItemReward { Quantity = two, Item = new ItemValue(kite) },
            new ItemReward { Quantity = two, Item = new ItemValue(Assets.Get<BaseItem>("items/Pulse")) },
            new PlayerExpReward { Quantity = two },
        ];
        // Each card is finished before the next begins, so the entries stand in the order of the
        // rewards.
        foreach (var reward in rewards)
            stage.Host.Run(list.CreateOrUpdateFromPool(daily, reward));
        // Gear given as an item reads as an unlock whatever its quantity, here 2. The extra icon
        // goes with the kite, in both kinds of reward, and not with the Pulse or the player's
        // experience.
        Assert.Equal(
            [("<sprite=0>2", true), ("UNLOCKED!", true), ("<sprite=0>2", false), ("<sprite=0>2", false)],
            list.AllEntries.Cast<DailyTasksRewardListItem>().Select(card => (card.quantity.Text, card.extraIcon.SceneObject.ActiveSelf)));
        // A reward without an item is an error that reaches the caller, not an empty card.
        Assert.Throws<UnhandledGameStateException>(() => stage.Host.Run(list.CreateOrUpdateFromPool(daily, new ItemReward { Quantity = two, Item = null! })));
    }

    [Fact]
    public void Without_an_event_the_screen_says_so_and_leads_to_the_hub()
    {
        stage.Push("DailyTasks");
        Assert.Equal("Daily tasks\nThere are no daily tasks right now.\nTo the quests", stage.Host.Texts());
        stage.Press("To the quests");
        Assert.StartsWith("Quests\nNobody needs a hand today.", stage.Host.Texts());
        Assert.Empty(stage.Errors);
    }

    /// <summary>
    /// The goal is fixed at 5 points, so points below or above it choose between an open and a
    /// reached task.
    /// </summary>
    private static GameEventTaskDetail RunTask(int points, bool isClaimed) => new()
    {
        Name = "Run",
        ContentId = Assets.Get<GameEventTask>("events/tasks/Run3Km").Id,
        Points = points,
        TaskRewards = { new() { ScoreRequiredToClaim = 5, Claimed = isClaimed } },
    };

    /// <summary>
    /// Empty labels are left out, so an expected text lists only the labels that say something.
    /// </summary>
    private static string TextsOf(Component row) =>
        string.Join('\n', row.SceneObject.GetComponentsInChildren<Label>().Select(label => label.Text).Where(text => text.Length > 0));
}
