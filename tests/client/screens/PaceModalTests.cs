/*
 * Drives the modal in which a player sets a pace by hand, from the prompt call to the value it
 * hands back. A prompt returns a task that stays open while the modal is up, so a test starts it
 * through Open, presses buttons, and only then runs the task to read the answer. The stored
 * baseline in the DataStore decides where the slider starts.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using static Trailvex.Client.Screens.ManualPaceConfigurationPVC;

namespace Trailvex.Client.Tests;

public sealed class PaceModalTests : IDisposable
{
    private const string Steps = "android.permission.ACTIVITY_RECOGNITION";

    private readonly WorldStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_pace_is_found_by_dragging_and_handed_back()
    {
        var answer = Open(PaceConfigurationPopupController.Instance.PromptUserForManualPaceAsync());
        // The baseline is 10 km/h: 60 / 10 gives 6'00 per kilometre, and 6 * 1.609 = 9.66 minutes
        // gives 09'39 per mile.
        Assert.All(["09'39", "Min/Mile", "= 6'00 Min/Km"], text => Assert.Contains(text, stage.Host.Texts()));
        stage.Host.ExpectPicture("screens/pace");

        stage.Host.Drag("Slider/Way/Knob", new(60, 0));
        stage.Host.Click("Set and try it");

        var (result, pace) = stage.Host.Run(answer);
        Assert.Equal(EManualPaceConfigurationResult.AcceptAndTest, result);
        // A range is enough here: the drag to the right must raise the pace clearly above the 10
        // it started from.
        Assert.InRange(pace.KilometersPerHour, 12, 16);
        Assert.Equal(10, DataStore.Get<PaceValue>(DataPaths.PlayerBaselinePace).KilometersPerHour); // unchanged: the caller saves the pace
        Assert.Empty(stage.Errors);
    }

    /// <summary>
    /// A null expectation marks the row in which the player declines. The others compare exact
    /// floats, so 7.5 has to come back with the small loss that the modal's conversions cause.
    /// </summary>
    [Theory]
    [InlineData(0, 8.0, "Set pace")] // a baseline of 0 falls back to the default
    [InlineData(7.5, 7.4999995, "Set pace")]
    [InlineData(10, 10.0, "Set pace")]
    [InlineData(10, null, "Not now")]
    public void Without_a_drag_the_stored_pace_comes_back(float stored, double? expected, string button)
    {
        DataStore.Set(DataPaths.PlayerBaselinePace, new PaceValue(stored));
        var answer = Open(PaceConfigurationPopupController.Instance.PromptUserForManualPaceAsync());
        stage.Press(button);
        // Declining cancels the task instead of returning a pace, so a caller has to expect the
        // exception.
        if (expected is { } pace)
            Assert.Equal((float)pace, stage.Host.Run(answer).Item2.KilometersPerHour);
        else
            Assert.Throws<OperationCanceledException>(() => stage.Host.Run(answer));
        Assert.Equal("", stage.Sight());
    }

    [Fact]
    public void The_first_time_variant_has_its_own_texts_and_no_test_run_button()
    {
        var answer = Open(PaceConfigurationPopupController.Instance.PromptUserForFTUEPaceAsync());
        Assert.DoesNotContain("Set and try it", stage.Host.Texts());
        Assert.DoesNotContain("Your baseline pace", stage.Host.Texts());
        stage.Host.ExpectPicture("screens/pace-first-time");
        stage.Host.Click("Set pace");
        Assert.Equal(10, stage.Host.Run(answer).KilometersPerHour);
    }

    [Fact]
    public void Steps_mode_needs_the_activity_permission()
    {
        // The permission is taken away before the modal opens, so the first press of the switch
        // has to fail and leave indoor mode off.
        stage.Host.Phone.Grant(Steps, false);
        DataStore.Set(DataPaths.PlayerBaselinePace, new PaceValue(20));
        Open(PaceConfigurationPopupController.Instance.PromptUserForManualPaceAsync());

        stage.Press("Switch");
        Assert.Contains("The game may not count your steps.", stage.Host.Texts());
        Assert.False(PlayerCustomDataController.Instance.EnableIndoorMode);

        stage.Host.Phone.Grant(Steps, true);
        stage.Host.Click("Switch");
        stage.Host.Step(0.1f, 40);
        Assert.True(PlayerCustomDataController.Instance.EnableIndoorMode);
        Assert.Contains("264\nSteps/Min ", stage.Host.Texts()); // 20 km/h is clamped to the steps mode maximum
        stage.Host.ExpectPicture("screens/pace-steps");

        stage.Press("Info");
        stage.Press("Got it");
        Assert.Equal("ManualPaceConfiguration", stage.Sight());
    }

    /// <summary>
    /// The prompt is already running when it arrives here as an argument. Settling lets the modal
    /// appear, and the task goes back unfinished for the test to run later.
    /// </summary>
    private FrameTask<T> Open<T>(FrameTask<T> prompt)
    {
        stage.Settle();
        return prompt;
    }
}
