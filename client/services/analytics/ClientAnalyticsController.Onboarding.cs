/*
 * Reports how players move through stories, tutorials and the first prompts. A story and a tap
 * tutorial each have a start, an update and a finish event, tied together by the name in the
 * payload. The caller must report the steps in order, as nothing here remembers which story or
 * tutorial is running. The prompts carry no data, so the event's name alone tells the answer.
 */
namespace Trailvex.Client.Services;

// The events of stories, tutorials and the first prompts.
public partial class ClientAnalyticsController
{
    /// <summary>
    /// All three story events use this key, so a story can be followed from start to finish by its
    /// name.
    /// </summary>
    private const string StoryNameKey = "StoryName";
    /// <summary>
    /// The skip event uses this key as well, so a skipped tutorial can be matched with its start.
    /// </summary>
    private const string TutorialNameKey = "TutorialName";

    public void TapStoryStarted(string name)
    {
        log.Debug($"{nameof(TapStoryStarted)}: StoryName: {name}");
        Send("player_started_story_tutorial", new() { [StoryNameKey] = name }, flushDevice: true);
    }

    /// <param name="step">The index of the page now shown.</param>
    public void TapStoryUpdate(string name, int step)
    {
        // The step is passed on as given: it isn't checked against the page count, and calling
        // twice for one page reports it twice.
        log.Debug($"{nameof(TapStoryUpdate)}: StoryName: {name} step: {step}");
        Send("player_update_story_tutorial", new() { [StoryNameKey] = name, ["StoryStep"] = step });
    }

    public void TapStoryFinished(string name)
    {
        log.Debug($"{nameof(TapStoryFinished)}: StoryName: {name}");
        Send("player_finished_story_tutorial", new() { [StoryNameKey] = name });
    }

    public void TapTutorialStarted(string name)
    {
        log.Debug($"{nameof(TapTutorialStarted)}: TutorialName {name}");
        Send("player_started_tap_tutorial", new() { [TutorialNameKey] = name });
    }

    /// <param name="step">The index of the page now shown.</param>
    public void TapTutorialUpdate(string name, int step)
    {
        log.Debug($"{nameof(TapTutorialUpdate)}: TutorialName {name}, step {step}");
        Send("player_update_tap_tutorial", new() { [TutorialNameKey] = name, ["TutorialStep"] = step });
    }

    public void TapTutorialFinished(string name)
    {
        log.Debug($"{nameof(TapTutorialFinished)}: TutorialName {name}");
        Send("player_finished_tap_tutorial", new() { [TutorialNameKey] = name });
    }

    /// <summary>
    /// Skipping has its own event and doesn't send the finished one, so the two outcomes stay apart
    /// in the data.
    /// </summary>
    public void TapTutorialSkipped(string name) => DebugAndSend("player_skipped_tap_tutorial", new() { [TutorialNameKey] = name }, flushDevice: true);
    public void OutdoorTutorialSkipped() => DebugAndSend("player_skipped_outdoor_tutorial");

    public void OnboardingReadyYes() => DebugAndSend("player_onboarding_ready_yes", flushDevice: true);
    public void OnboardingReadyNo() => DebugAndSend("player_onboarding_ready_no");
    /// <summary>
    /// The second prompt's yes has a name of its own, ending in yes2, so it isn't counted with the
    /// answer to the first.
    /// </summary>
    public void OnboardingReadySecondYes() => DebugAndSend("player_onboarding_ready_yes2", flushDevice: true);
    public void OnboardingReadFAQ() => DebugAndSend("player_onboarding_read_faq");
}
