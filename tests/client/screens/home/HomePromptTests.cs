/*
 * Tests the prompts for a review, for feedback and for another game on their own, without the home
 * screen. Ask pushes one of them as a critical modal and returns its pending answer; the test
 * presses buttons and reads the addresses the host was told to open. AssertAnswer comes last,
 * since it expects the prompt to be closed and nothing else in sight.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class HomePromptTests : IDisposable
{
    private readonly WorldStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_rating_without_a_store_opens_its_page()
    {
        var answer = Ask<ReviewPromptPVC, ReviewPromptPV>("ReviewPrompt");
        // The flag is set by showing the prompt, before any button is pressed.
        Assert.True(OskelPlayerPrefs.HitYesRatingsBefore);
        stage.Host.ExpectPicture("screens/review");
        stage.Press("Rate the game");
        Assert.Equal(["https://trailvex.example/store"], stage.Host.Opened);
        stage.Host.ExpectPicture("screens/review-thanks");
        stage.Host.Click("Done");
        AssertAnswer(true, answer);
    }

    /// <summary>
    /// The form for experienced players takes both 5 completed missions and an account that is 5
    /// days old. Falling short in either, or having no creation date, leads to the form for first
    /// runs.
    /// </summary>
    [Theory]
    [InlineData(5, 5, "https://feedback.trailvex.example/runs")]
    [InlineData(4, 5, "https://feedback.trailvex.example/first-runs")]
    [InlineData(5, 4, "https://feedback.trailvex.example/first-runs")]
    [InlineData(5, null, "https://feedback.trailvex.example/first-runs")]
    public void Declining_a_review_opens_the_feedback_form_for_the_players_experience(int missions, int? days, string form)
    {
        stage.Profile.PlayerStatistics = new() { MissionsCompleted = new() { All = missions } };
        PlayerController.Instance.PlayerProfile = new() { Created = days is { } age ? Time.UtcNow.UtcDateTime.AddDays(-age) : null };
        var answer = Ask<ReviewPromptPVC, ReviewPromptPV>("ReviewPrompt");
        stage.Press("Not yet");
        Assert.Equal("ReviewPrompt LeaveFeedback", stage.Sight());
        stage.Host.ExpectPicture("screens/feedback");

        stage.Host.Click("Write to us");
        // One second after the click the flow still waits for the player to leave the game and
        // return, so the answer must be open.
        stage.Host.Step(0.5f, 2);
        Assert.Equal([form], stage.Host.Opened);
        Assert.False(answer.IsCompleted);
        stage.Host.Step(0.5f, 4); // the game never lost focus, so the flow times out
        // The answer is true although the review was declined, because the player went on to the
        // feedback form.
        AssertAnswer(true, answer);
    }

    [Fact]
    public void Feedback_may_be_put_off()
    {
        var answer = Ask<LeaveFeedbackPVC, LeaveFeedbackPV>("LeaveFeedback");
        stage.Host.Click("Not now");
        AssertAnswer(false, answer);
    }

    [Fact]
    public void Another_game_is_shown_and_left()
    {
        var answer = Ask<CrossPromoPromptPVC, CrossPromoPromptPV>("CrossPromoPrompt");
        stage.Host.ExpectPicture("screens/other-game");
        // Looking at the other game leaves the prompt open. It takes Not now to close it, and the
        // answer is still true.
        stage.Host.Click("Have a look");
        Assert.Equal(["https://trailvex.example/other-games"], stage.Host.Opened);
        stage.Host.Click("Not now");
        AssertAnswer(true, answer);
    }

    /// <summary>
    /// The empty action means that these prompts need no setup before they appear. The task is
    /// handed back unfinished, as it ends only when the modal closes.
    /// </summary>
    private Task<(bool, bool)> Ask<Tpvc, Tpv>(string panel)
        where Tpvc : KelvadiPVCModalBehaviour<Tpv, bool>, IPanelViewController where Tpv : PanelViewBase, IModalPanelView
    {
        var answer = PVCHelper.Instance.CriticalPVCActionThenPushModal<Tpvc, Tpv, bool>(new PanelTypeAssetReference($"panels/{panel}"), _ => { });
        stage.Settle();
        return answer;
    }

    /// <summary>
    /// Settles first so that the closing panel is gone. The first value of the pair says that the
    /// modal was pushed, the second is the player's answer.
    /// </summary>
    private void AssertAnswer(bool expected, Task<(bool Pushed, bool Result)> answer)
    {
        stage.Settle();
        Assert.Equal((true, expected), stage.Host.Run(answer.AsFrameTask()));
        Assert.Equal("", stage.Sight());
    }
}
