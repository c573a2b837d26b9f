/*
 * Claims quest rewards on the quest hub and the quest line screen, and checks that coins, story,
 * badges and rows follow. The constructor brings the player home with 200 coins, the base of the
 * sums below. OpenLine goes from home through the hub to one line, and Claim presses a row and
 * clicks through the reward pages. Tests that need finished tasks get them from
 * CompleteQuestTasks, while the first one earns them in a run. Others stop the service, lose
 * answers or let the service refuse a claim.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Game.Tests;

/// <summary>The quest hub and the quest line screen, against the real service.</summary>
public sealed class QuestScreenTests : IDisposable
{
    private const string Teaser = "CONTINUE COMPLETING OPERATIONS TO LEARN MORE!";

    private readonly PlayedGame game = new();

    public QuestScreenTests()
    {
        game.Enter();
        game.SkipFirstRun();
    }

    private static PlayerController Player => PlayerController.Instance;

    /// <summary>
    /// Evaluated anew on each use, so it reflects the story as it is on the screen at that moment.
    /// </summary>
    private static IEnumerable<string> Story =>
        SceneObject.FindAny<StoryElementListHandler>()!.SceneObject.GetComponentsInChildren<Label>().Select(label => label.Text);

    private static bool HasBadge => PlayedGame.BadgeOf("QuestsTab") == "!";

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_run_moves_quest_and_daily_tasks_and_a_reward_is_paid_once()
    {
        game.Host.Phone.Speed = 10;
        game.OpenLobby();
        game.Press("START");
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
        game.WaitFor("You did it", 600);
        game.Press("Continue", until: "Next");
        game.Play(8); // waits out the daily task toasts
        game.LeaveSummary(until: "Find run");
        // Taken after the run's own rewards have been claimed, so that the 60 coins of the quest
        // task can be told apart from them.
        var coins = Player.Coins;

        OpenLine("First Light (1/2)");
        game.Press("Run 2 km"); // not completed
        game.Host.Click("Finish a mission");
        // The first click takes the row out of use at once. A second click finds nothing to press
        // and throws, so it cannot send a second claim.
        Assert.Throws<TestHostException>(() => game.Host.Click("Finish a mission"));
        game.WaitFor($"{coins + 60}");
        game.Press("Next");
        game.Play(2);
        Assert.False(game.Sees("Claim"));

        game.Press("Back", until: "Under way");
        game.Press("Lights along the Road", until: "Reward");
        var fight = game.Host.Run(EventsController.Instance.GetDailyTaskGameEventAsync())!.Tasks[1]; // a Raider or damage task, whichever was drawn
        // The screen caps the progress at the score that the reward needs: 7 points towards a
        // score of 5 would show as 5.
        Assert.True(fight.Points > 0 && game.Sees($"{Math.Min(fight.Points, fight.TaskRewards[0].ScoreRequiredToClaim)}"));
        game.Press("Back", until: "Under way");
        game.Press("Back", until: "Find run");
        Assert.True(game.Sees($"{coins + 60}"));
    }

    [Fact]
    public void A_finished_line_tells_its_story_and_opens_the_next()
    {
        game.CompleteQuestTasks();
        OpenLine("First Light (1/2)");
        // The quest's own reward is offered only after both of its tasks have been claimed.
        Assert.False(game.Sees("Claim reward"));
        Claim("Finish a mission");
        Claim("Run 2 km");
        Claim("Claim reward");
        Assert.True(game.Sees("First Light (1/2)") && game.Sees("Finish a mission"), "The claimed quest stays shown.");
        Assert.False(game.Sees("Reward") || game.Sees("Claim reward"));
        // Bold marks what is new: the first paragraph has been read before, the second was just
        // unlocked, and the last is the teaser for the quest to come.
        Assert.Equal([false, true, true], Story.Select(paragraph => paragraph.StartsWith("<b>")));
        Assert.Equal($"<b>{Teaser}</b>", Story.Last());

        game.Press("Back", until: "Under way");
        Assert.False(game.Sees("NEW") || HasBadge);
        game.CompleteQuestTasks();
        game.Press("First Light (2/2)", until: "Beat 5 Raiders");
        Claim("Beat 5 Raiders");
        Claim("Claim reward");
        // The rewards add up to 200 + 60 + 150 + 150 = 560 coins, and the step from level 1 to 2
        // adds its own.
        Assert.Equal((200 + 60 + 150 + 150 + LevelUpCoins(), 2), (Player.Coins, Player.LocalPlayerLevel));

        QuestController.Instance.DidPlayerActionDirtiedQuests = true; // the hub then waits for a request, so Back can be tapped twice
        var back = SceneObject.FindAny<QuestLinePV>()!.SceneObject.GetComponentInChildren<Button>()!;
        // Both taps go directly to the same button. Only the quest line may be popped: if the
        // second tap popped the hub too, "Finished" would not appear.
        back.OnSubmit();
        back.OnSubmit();
        game.WaitFor("Finished");
        Assert.True(game.Sees("The Quiet Mill (1/3)") && game.Sees("NEW") && HasBadge);
        game.Press("First Light (2/2)", until: "That is the whole story.");
        // With the line finished nothing is new and the teaser is gone, so none of the three
        // paragraphs is bold and no task rows remain.
        Assert.Equal([false, false, false], Story.Select(paragraph => paragraph.StartsWith("<b>")));
        Assert.Null(SceneObject.FindAny<TaskListItem>());

        static int LevelUpCoins() => PlayerController.GetRewardsForNextLevel(1).OfType<VirtualCurrencyReward>().Sum(reward => reward.Quantity.AsIntOrZero());
    }

    [Fact]
    public void A_claim_survives_a_stopped_service_and_a_lost_answer()
    {
        game.CompleteQuestTasks();
        OpenLine("First Light (1/2)");
        game.Served.StopService();
        game.Press("Finish a mission", until: "The game service can't be reached.");
        game.Served.RestartService();
        // The service was down when the claim was made, so nothing may have been paid, nor may the
        // client show coins on its own account.
        Assert.Equal(200, Player.Coins);

        game.Line.Losses.Enqueue(PlayFabErrorCode.ConnectionError); // for good, while the service has paid
        game.Press("Finish a mission", until: "The answer is lost.");
        game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError);
        Claim("Finish a mission");
        // The second claim also loses an answer and still reaches the reward page. The total is
        // 200 + 60, although the service had already paid at the press before.
        Assert.Equal(260, Player.Coins);
    }

    [Fact]
    public void A_refused_claim_shows_the_reason_and_leaves_the_rows_usable()
    {
        OpenLine("First Light (1/2)");
        QuestController.Instance.AllQuestLines![0].Quests[0].Tasks[0].Progress = 1; // only the client believes that the task is complete
        game.Press("Finish a mission", until: "This reward can't be claimed.");
        // The refusal must leave both screens open, with the reward still on offer and the rows
        // ready to be pressed again.
        Assert.Equal(["Quests", "QuestLine"], PlayedGame.MainStack);
        Assert.True(game.Sees("Claim"));
        Assert.All(SceneObject.FindAll<TaskListItem>(), row => Assert.True(row.GetComponent<Button>()!.Interactable));
    }

    private void OpenLine(string title)
    {
        game.Press("QuestsTab", until: "Under way");
        game.Press(title, until: "Reward");
    }

    private void Claim(string button)
    {
        // Waiting for "Next" makes sure that the claim has been answered and its reward page is
        // open before the pages are clicked through.
        game.Press(button, until: "Next");
        game.ClaimPages();
    }
}
