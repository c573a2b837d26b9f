using Trailvex.Client.Missions;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class QuestRewardTests : IDisposable
{
    private readonly WorldStage stage = new();
    private readonly Gear kite = Assets.Get<Gear>("gear/LarkKite");
    private readonly VirtualCurrency coins = Assets.Get<VirtualCurrency>("currencies/Coins");
    private readonly QuestRewardPVC sequence = SceneObject.FindAny<QuestRewardPVC>()!;

    public QuestRewardTests()
    {
        (stage.Profile.PlayerLevel, stage.Profile.PlayerExp) = (1, 40);
        stage.SetCoins(100);
        stage.Push("TurnOffWifi"); // any panel that must still be there afterwards
    }

    private static IEnumerable<string?> MainStack => PVCHelper.Instance.MainStack.Cached!.Select(panel => panel.PanelName);

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Experience_is_summed_and_shown_last_and_then_all_pages_go()
    {
        Start(Experience(30), Coins(12), Experience(20), Sparks(3), NewGear());
        See("Lark Kite\nIt's yours\nLv.1\n0/8");
        See("Lark Kite SPARKS\n3\nLv.1\n3/8");
        See("Coins\n12\nYou have\n112");
        See("XP\n+50\nLEVEL\n1\n90/300");
        AssertFinished();
        Assert.Empty(stage.Errors);

        // A second sequence starts with no state left from the first.
        Start(Coins(5), Coins(7));
        See("Coins\n7\nYou have\n107");
        See("Coins\n5\nYou have\n105");
        AssertFinished();
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void Experience_between_two_pages_skips_neither()
    {
        sequence.RewardsToDisplay = new([Coins(1), Coins(2), Experience(30)]);
        stage.Push("QuestReward");
        See("Coins\n2\nYou have\n102");
        See("Coins\n1\nYou have\n101");
        See("XP\n+30\nLEVEL\n1\n70/300");
        AssertFinished();
    }

    [Fact]
    public void A_page_without_rewards_logs_an_error_and_can_be_left()
    {
        stage.Push("QuestReward");
        Assert.Contains("no rewards have been set", Assert.Single(stage.Errors));
        stage.Host.Click("Next");
        AssertFinished();
    }

    [Fact]
    public void A_page_that_is_popped_by_another_screen_pops_nothing_else()
    {
        Start(Coins(5));
        stage.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        AssertFinished();
    }

    private static PlayerExpReward Experience(int amount) => new() { Quantity = new IntValue(amount) };
    private VirtualCurrencyReward Coins(int amount) => new() { Quantity = new IntValue(amount), Currency = new VirtualCurrencyValue(coins) };
    private GearExpReward Sparks(int amount) => new() { Quantity = new IntValue(amount), Gear = new GearValue(kite) };
    private ItemReward NewGear() => new() { Quantity = new IntValue(1), Item = new ItemValue(kite) };

    private void Start(params List<BaseReward> rewards)
    {
        var line = SceneObject.FindAny<QuestLinePVC>()!;
        var quest = Assets.Get<Quest>("quests/Company");
        var authored = quest.QuestCompletionRewards;
        (line.QuestContext, quest.QuestCompletionRewards) = (new() { ContentId = quest.Id }, rewards);
        sequence.RewardsToDisplay = line.CreateRewardsStack(null);
        quest.QuestCompletionRewards = authored;
        stage.Push("QuestReward");
    }

    private void See(string texts)
    {
        stage.Host.Step(0.1f, 30);
        Assert.Equal(texts + "\nNext", WorldStage.TopTexts());
        WorldStage.PressTopButton();
    }

    private void AssertFinished()
    {
        stage.Settle();
        Assert.Equal(["TurnOffWifi"], MainStack);
        Assert.Null(sequence.RewardsToDisplay);
    }
}
