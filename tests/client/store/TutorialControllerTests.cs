/*
 * Tests the rules of the tutorial controller without any overlay: which tutorials may be shown,
 * how completion is recorded and announced, and what the content check reports. Completed
 * tutorials are kept as names joined by commas in the player's custom data, and the tests read
 * that string directly. Each test listens to the completion event from its start and collects the
 * names raised, so it can compare what was announced with what was stored. Failures inside the
 * controller show up in the log, not as exceptions.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Store;

namespace Trailvex.Client.Tests;

public sealed class TutorialControllerTests : IDisposable
{
    private readonly WorldStage stage = new();
    private readonly EngineLogTail log = new();
    private readonly List<string> raised = [];

    /// <summary>
    /// The field initializers have run by now, so the stage exists when the controller is looked
    /// up.
    /// </summary>
    public TutorialControllerTests() => Tutorials.TutorialCompleted += Note;

    private static TutorialController Tutorials => TutorialController.Instance;
    private static string? Stored => PlayerCustomDataController.Instance.GetCurrentUserData("CompletedTutorials");

    public void Dispose()
    {
        // Instance is looked up anew here, so the handler is removed before the stage is taken
        // down.
        Tutorials.TutorialCompleted -= Note;
        log.Dispose();
        stage.Dispose();
    }

    /// <param name="conditions">One letter each: true, false, or an empty slot, which throws.</param>
    [Theory]
    [InlineData(Tutorial.Operation.All, "", false, false)]
    [InlineData(Tutorial.Operation.All, "tt", true, false)]
    [InlineData(Tutorial.Operation.All, "f!", false, false)]
    [InlineData(Tutorial.Operation.All, "t!", false, true)]
    [InlineData(Tutorial.Operation.Any, "ft!", true, false)]
    [InlineData(Tutorial.Operation.Any, "ff", false, false)]
    [InlineData((Tutorial.Operation)7, "t", false, true)]
    public void Conditions_decide_in_order_and_a_failing_one_means_no(Tutorial.Operation operation, string conditions, bool shows, bool logs)
    {
        // Conditions are read left to right, and reading stops once the result is settled: "f!"
        // and "ft!" never reach the empty slot, while "t!" does, which is logged and means no. An
        // operator outside the enum, such as 7, is treated the same way.
        var tutorial = new Tutorial { Name = "Tour", Operator = operation, Conditions = [.. conditions.Select(Condition)] };

        Assert.Equal(shows, Tutorials.CanShow(tutorial));
        Assert.Equal(logs, log.Errors.Exists(text => text.Contains("Failed to evaluate with tutorial conditions from Tour")));

        // RunEnd is not completed on a new stage, so IsNotCompleted gives true and IsCompleted
        // gives false.
        static Tutorial.Condition Condition(char letter) => letter == '!' ? null! : new TutorialCondition
        {
            TutorialParam = Get("RunEnd"),
            Action = letter == 't' ? TutorialCondition.Actions.IsNotCompleted : TutorialCondition.Actions.IsCompleted,
        };
    }

    [Fact]
    public void A_tutorial_is_completed_once_and_stored_by_its_name()
    {
        // Set so that completing the tutorial can be seen to clear it as well.
        Tutorials.CurrentActive = Get("RunEnd");
        Tutorials.MarkAsCompleted(Get("RunEnd"));
        Tutorials.MarkCompletedByName("RunEnd");
        // The null is passed over and RunEnd is already done, so only GearTour is new. That is why
        // each name is raised and stored once.
        Tutorials.MarkAsCompleted(Get("RunEnd"), null, Get("GearTour"));
        // Names are matched by case, so this one is unknown and logs the single error.
        Tutorials.MarkCompletedByName("runend");

        Assert.Null(Tutorials.CurrentActive);
        Assert.Equal(["RunEnd", "GearTour"], raised);
        Assert.Equal("RunEnd,GearTour", Stored);
        Assert.Contains("Tutorial RunEnd is already completed", log.Texts);
        Assert.Contains("Tutorial RunEnd is already completed, ignoring", log.Texts);
        Assert.Equal(["string: runend is not found in any tutorials!"], log.Errors);

        // Only the given name is taken out; the rest of the stored string stays.
        Tutorials.MarkAsUncomplete(Get("RunEnd"));
        Assert.Equal("GearTour", Stored);
    }

    [Fact]
    public void All_can_be_marked_at_once_after_the_list_was_disposed()
    {
        // Disposing drops the controller's list of tutorials, so marking all has to load it again.
        // That takes time, hence the settling before the result is read.
        stage.Host.Run(Tutorials.Dispose());
        Tutorials.MarkAllAsCompleted();
        stage.Settle();
        Assert.Equal(stage.Host.Run(Assets.LoadAllAsync<Tutorial>("tutorials").WithProgress(_ => { })).Select(tutorial => tutorial.Name), Stored!.Split(','));
        // Marking in bulk stores the names but raises no event for them.
        Assert.Empty(raised);

        Tutorials.MarkAllAsUncompleted();
        Assert.Equal("", Stored);
    }

    [Theory]
    [InlineData(true, " ", Tutorial.State.Progression.ClickAnywhere, "whitespace")]
    [InlineData(false, null, Tutorial.State.Progression.ClickToggle, "highlight an object too")]
    public void The_content_check_names_a_state_that_cannot_work(bool frames, string? path, Tutorial.State.Progression progression, string problem)
    {
        // Each case has exactly one problem: a highlight whose path is only whitespace, and a
        // toggle to click with no object highlighted. A second message would fail Single.
        var state = new Tutorial.State { ShouldHighlightObject = frames, HightlightObject = path, ProgressionMethod = progression };
        Assert.Contains(problem, Assert.Single(state.Check()));
    }

    private static Tutorial Get(string name) => Assets.Get<Tutorial>($"tutorials/{name}");

    private void Note(Tutorial tutorial) => raised.Add(tutorial.Name);
}
