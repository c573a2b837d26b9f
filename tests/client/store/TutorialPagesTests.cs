/*
 * Drives the tutorial panels on a WorldStage and checks what the player sees and whether the
 * "tutorials/StartHere" tutorial counts as completed. A test opens a panel on the critical stack
 * through Open, or builds one from pages, then presses buttons by caption. It compares
 * stage.Sight(), which is an empty string once no panel is left.
 */
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class TutorialPagesTests : IDisposable
{
    private readonly WorldStage stage = new();

    /// <summary>
    /// Looks the tutorial up again on each read, so one test can see false before the player
    /// confirms and true afterwards.
    /// </summary>
    private static bool IsStartCompleted => TutorialController.Instance.IsCompleted(Assets.Get<Tutorial>("tutorials/StartHere"));

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_introduction_is_skipped_only_when_the_player_confirms()
    {
        Open(TutorialPanels.TapThrough);
        stage.Press("Skip");
        stage.Host.ExpectPicture("store/skip-introduction");
        stage.Press("Keep reading");
        Assert.Equal(("TapThrough", false), (stage.Sight(), IsStartCompleted));
        stage.Press("Skip", "Skip it");
        Assert.Equal(("", true), (stage.Sight(), IsStartCompleted));
    }

    [Fact]
    public void A_skip_modal_that_cannot_be_shown_leaves_the_pages_alone()
    {
        Open(TutorialPanels.TapThrough);
        var pages = SceneObject.FindAny<TapThroughPanelPV>()!;
        pages.SkipPanel = new(TutorialPanels.SkipTutorial); // a panel of the main stack
        // Runs the skip directly instead of pressing a button, because its result is part of the
        // check: false means that nothing was skipped.
        Assert.False(stage.Host.Run(pages.SkipTutorialAsync()));
        Assert.Equal("TapThrough", stage.Sight());
    }

    [Fact]
    public void The_story_clears_its_stack_and_asks_twice_whether_the_player_is_ready()
    {
        Open(TutorialPanels.PreRunTutorial);
        TutorialController.Instance.ShowStory();
        stage.Settle();
        stage.Host.ExpectPicture("store/story");
        stage.Press("Go on", "Go on", "That's me");
        Assert.Equal(("IntroReady", true), (stage.Sight(), IsStartCompleted));
        stage.Host.ExpectPicture("store/ready");
        stage.Press("Not yet", "Read the FAQ");
        stage.Host.ExpectPicture("store/ready-again");
        Assert.Single(stage.Host.Opened);
        stage.Press("All right, let's go");
        Assert.Equal("", stage.Sight());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Numbered_pages_end_with_the_end_button_and_start_over(int count)
    {
        TutorialPage[] pages = [.. Enumerable.Range(1, count).Select(number => new TutorialPage("road-day", $"Page {number}", "Words"))];
        var panel = new PanelViewController(new PanelType { viewTemplate = Ui.Template<TapTutorialPanel>(v => v.Pages(StackName.Critical, pages)) });
        // Pushes the same controller twice. The second round passes only if paging has gone back
        // to the first page, since with three pages it presses "Next (1/3)" again.
        for (var showing = 0; showing < 2; showing++)
        {
            stage.Host.Run(PVCHelper.Instance.PushCritical(panel).AsFrameTask());
            // With a count of 3 this presses "Next (1/3)" and "Next (2/3)"; with a count of 1 it
            // presses nothing, as the first page is already the last.
            for (var page = 1; page < count; page++)
                stage.Press($"Next ({page}/{count})");
            Assert.StartsWith($"Page {count}\nWords\nEnd Tutorial", stage.Host.Texts());
            // Single() also proves that the last page has no button besides the one that ends the
            // tutorial.
            stage.Press(SceneObject.FindAll<Button>().Single().SceneObject.Path);
            Assert.Equal("", stage.Sight());
        }
    }

    private void Open(string panel)
    {
        stage.Host.Run(PVCHelper.Instance.PushCritical(Assets.Get<PanelType>(panel)).AsFrameTask());
        stage.Settle();
    }
}
