using Trailvex.Client.Missions;
using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

public sealed class QuestControllerTests : IDisposable
{
    private const string Claim = "ClaimQuestRewards";

    private readonly WorldStage stage = new();
    private readonly QuestLine firstLight = Assets.Get<QuestLine>("quests/lines/FirstLight");

    private static QuestController Quests => QuestController.Instance;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_task_claim_marks_only_the_task_and_a_quest_claim_makes_the_line_unread()
    {
        var line = Line("a", claimedQuests: 0);
        var (quest, task) = (line.Quests[0], line.Quests[0].Tasks[0]);
        stage.Backend.Answer(Claim, new ClaimQuestRewardsResponse());

        stage.Host.Run(Quests.ClaimReward(line, quest, task));
        Assert.Equal((true, false, false, false), (task.RewardClaimed, quest.RewardClaimed, line.HasUnreadContent, Quests.DidPlayerActionDirtiedQuests));
        Assert.Equal("task", stage.Backend.RequestOf<ClaimQuestRewardsRequest>(Claim).TaskContextId);

        stage.Host.Run(Quests.ClaimReward(line, quest));
        Assert.Equal((true, true, true), (quest.RewardClaimed, line.HasUnreadContent, Quests.DidPlayerActionDirtiedQuests));
        Assert.Null(stage.Backend.RequestOf<ClaimQuestRewardsRequest>(Claim).TaskContextId);
    }

    [Fact]
    public void A_reward_is_asked_for_once_also_while_its_claim_is_under_way()
    {
        var line = Line("a", claimedQuests: 0);
        var (quest, task) = (line.Quests[0], line.Quests[0].Tasks[0]);
        stage.Backend.Answer(Claim, new ClaimQuestRewardsResponse());
        var answer = new TaskCompletionSource();
        stage.Backend.Hold = answer.Task;
        var (first, second) = (Quests.ClaimReward(line, quest, task), Quests.ClaimReward(line, quest, task));

        answer.SetResult();

        Assert.NotNull(stage.Host.Run(first));
        Assert.Null(stage.Host.Run(second));
        Assert.Null(stage.Host.Run(Quests.ClaimReward(line, quest, task)));
        Assert.Equal(1, stage.Backend.CountOf(Claim));
    }

    [Theory]
    [InlineData(PlayFabErrorCode.ContentNotFound)]
    [InlineData(PlayFabErrorCode.AccountNotFound)]
    public void A_refused_claim_says_so_and_changes_no_record(PlayFabErrorCode code)
    {
        var line = Line("a", claimedQuests: 0);
        stage.Backend.Refuse(Claim, code, "Not yours.");

        Assert.Null(stage.Host.Run(Quests.ClaimReward(line, line.Quests[0])));
        stage.Settle();

        Assert.False(line.Quests[0].RewardClaimed);
        Assert.Contains("ErrorToast", stage.Sight());
    }

    [Fact]
    public void The_end_of_a_run_replaces_known_lines_in_place_and_appends_new_ones()
    {
        Quests.AllQuestLines = [Line("a", 0), Line("b", 0), Line("c", 0)];
        var oldContext = Quests.ClientQuestLineContextsByContextId!["b"];
        var run = new ActiveRun("", isLocallySimulated: true, Assets.Get<DefaultMotionTracker>("motion/LocalOutdoor"));
        run.GameEndDetail = new() { IncompleteQuestLines = [Line("d", 0), Line("b", 1)] };

        ActiveRunController.Instance.RunEnded.Invoke(run);

        Assert.Equal(["a 0", "b 1", "c 0", "d 0"], Quests.AllQuestLines.Select(line => $"{line.ContextId} {line.CompletedAndClaimedCount}"));
        Assert.NotSame(oldContext, Quests.ClientQuestLineContextsByContextId["b"]);
    }

    [Theory]
    [InlineData(1, false, false)]
    [InlineData(2, true, false)]
    [InlineData(3, false, false)]
    [InlineData(4, false, true)]
    public void Only_an_active_line_has_a_number_of_completed_quests(int claimedQuests, bool hasTwo, bool isCompleted)
    {
        Quests.AllQuestLines = [Line("a", claimedQuests)];

        Assert.Equal((hasTwo, isCompleted), (Quests.DoesQuestLineHaveQuestsCompleted(firstLight, 2), Quests.IsQuestLineCompleted(firstLight)));
        Assert.False(Quests.DoesQuestLineHaveQuestsCompleted(firstLight, 4));
        Assert.Throws<ArgumentException>(() => Quests.DoesQuestLineHaveQuestsCompleted(firstLight, -1));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)] // on a phone whose clock is ahead
    public void Quest_lines_of_the_day_before_are_fetched_again_after_midnight(int secondsAfterMidnight)
    {
        var midnight = new DateTimeOffset(Time.UtcNow.Date.AddDays(1), TimeSpan.Zero);
        stage.Host.UtcNow = midnight.AddSeconds(secondsAfterMidnight);
        var answer = new TaskCompletionSource();
        stage.Backend.Hold = answer.Task;
        var fetch = Quests.GetAllQuestLines(ignoreCache: true);
        stage.Host.UtcNow = midnight.AddSeconds(8);
        answer.SetResult();
        stage.Host.Run(fetch);
        Assert.True(Quests.DidPlayerActionDirtiedQuests);

        stage.Host.Run(Quests.GetAllQuestLines());
        Assert.False(Quests.DidPlayerActionDirtiedQuests);
    }

    /// <summary>A line of four quests.</summary>
    private QuestLineDetail Line(string contextId, int claimedQuests) => new()
    {
        ContextId = contextId,
        ContentId = firstLight.Id,
        Quests = [.. Enumerable.Range(0, 4).Select(i => new QuestDetail { RewardClaimed = i < claimedQuests, Tasks = [new() { ContextId = "task" }] })],
    };
}
