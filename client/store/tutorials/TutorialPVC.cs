/*
 * Plays the tutorial in `Context`, which has to be set before the panel appears. `ViewDidAppear`
 * connects the view's taps and shows state 0; from then on a tap, or `LateUpdate` in a timed
 * state, calls `AdvanceTutorial`. After the last state `ProgressNextState` records the
 * completions, clears the shared state in `TutorialController` and pops the panel.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Plays a tutorial over the current screen, step by step.</summary>
public class TutorialPVC : PanelViewControllerBehaviour<TutorialPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TutorialPVC));

    private readonly Timer autoAdvancementTimer = new(startOnCtor: true);
    private int stateIndex;

    /// <summary>The tutorial to play; set before the panel is shown.</summary>
    public Tutorial? Context { get; set; }

    /// <summary>Starts the tutorial from its beginning.</summary>
    public void UpdateDisplay()
    {
        if (Context == null)
        {
            log.Error("Trying to push a tutorial with no context!");
            return;
        }

        ShowState(0);
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        // Assigned rather than added, so a panel that appears again still advances one step per
        // tap.
        View!.OnAdvance = AdvanceTutorial;
        UpdateDisplay();
    }

    public void AdvanceTutorial() => ProgressNextState(toEnd: false);

    /// <param name="toEnd">Leaves out the steps that are left.</param>
    public void ProgressNextState(bool toEnd)
    {
        if (Context is not { } tutorial)
            return;
        // With three states, indices 0 and 1 lead on and 2 falls through to the ending; `toEnd`
        // goes there from any state.
        if (!toEnd && stateIndex + 1 < tutorial.States.Length)
        {
            ShowState(stateIndex + 1);
            return;
        }

        if (tutorial.CompletesSelfWhenDone)
            TutorialController.Instance.MarkAsCompleted(tutorial);
        if (tutorial.CompletesOthersWhenDone.Length > 0)
            TutorialController.Instance.MarkAsCompleted(tutorial.CompletesOthersWhenDone);
        (Context, stateIndex) = (null, 0);
        (TutorialController.Instance.CurrentActive, TutorialController.Instance.CurrentActiveState) = (null, 0);
        // `Context` is already null here, so taps and frames that come during the pop do nothing.
        PVCHelper.Instance.PopTutorial().Forget();
    }

    protected override void LateUpdate()
    {
        if (Context is not { } tutorial || !IsVisible)
            return;
        var state = tutorial.States[stateIndex];
        if (state.ProgressionMethod != Tutorial.State.Progression.AdvanceAfterTime || autoAdvancementTimer.Tick().Time < state.TimeUntilAdvancement)
            return;
        autoAdvancementTimer.Reset();
        AdvanceTutorial();
    }

    private void ShowState(int index)
    {
        // Mirrors the index in the controller, where other code can read which state is showing.
        TutorialController.Instance.CurrentActiveState = stateIndex = index;
        View!.Show(Context!, Context!.States[index]);
    }
}
