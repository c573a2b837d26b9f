using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>Plays a tutorial over the current screen, state by state.</summary>
public partial class TutorialPVC : PanelViewControllerBehaviour<TutorialPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TutorialPVC));

    private readonly Timer autoAdvancementTimer = new(startOnCtor: true);
    private int stateIndex;

    /// <summary>Incremented whenever a state is left, so that <see cref="SetState"/> can tell after an await that it is outdated.</summary>
    private int stateVersion;

    /// <summary>The state whose video is playing, or null.</summary>
    private Tutorial.State? videoState;

    /// <summary>The tutorial to play; set before the panel is shown or restarted.</summary>
    public Tutorial? Context { get; set; }

    private static TutorialController Tutorials => TutorialController.Instance;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        UpdateDisplay();
    }

    /// <summary>Popping the panel ends the tutorial without completing it.</summary>
    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        LeaveState();
        if (Context != null && Tutorials.TutorialStack?.CurrentTopPanel != this)
            ClearContext();
    }

    /// <summary>Starts <see cref="Context"/> from its first state.</summary>
    public void UpdateDisplay()
    {
        if (Context == null)
            log.Error("Trying to push a tutorial with no context!");
        else if (IsVisible) // if it is still appearing, ViewDidAppear starts it
            GoTo(Context, 0);
    }

    /// <param name="toEnd">Whether to skip the remaining states.</param>
    public void ProgressNextState(bool toEnd)
    {
        if (Context != null)
            GoTo(Context, toEnd ? Context.States.Length : stateIndex + 1);
    }

    public void AdvanceTutorial() => ProgressNextState(toEnd: false);

    /// <summary>Advances whether the toggle was switched on or off.</summary>
    public void AdvanceTutorialToggle(Toggle? toggle) => ProgressNextState(toEnd: false);

    /// <summary>Shows a state. Returns early if the state is left during one of its awaits.</summary>
    public async FrameTask SetState(Tutorial tutorial, Tutorial.State state)
    {
        LeaveState();
        var (view, version) = (View!, stateVersion);
        view.SetColors(tutorial);
        view.ToggleHighlightObject(false, view.ButtonHighlightSetup, null);
        view.ToggleHighlightObject(false, view.ClickToProgressSetup, null);
        view.SetTextBox(state.ShowMessage ? state : null);
        view.ToggleVideo(false);
        if (state.ShowVideo)
        {
            await FrameTask.NextFrame(DestroyToken);
            if (version != stateVersion)
                return;
            PlayVideo(state);
        }

        var (main, _) = await FrameTask.WhenAll(mainStack.LoadCached(), criticalStack.LoadCached());
        if (version != stateVersion)
            return;
        screen = stateIndex == 0 ? main.LastOrDefault(IsScreen) : main.CurrentTopPanel;
        view.SetHidden(IsCovered);
        await FrameTask.WaitUntil(() => version != stateVersion || screen == null || main.CurrentTopPanel == screen, DestroyToken);
        var found = version == stateVersion && state.ShouldHighlightObject ? await GetRectFocus(state) : null;
        if (version != stateVersion)
            return;
        (shownState, target) = (state, found);
        Arm(state, isLast: stateIndex == tutorial.States.Length - 1);
        UpdateOverlay(state);
    }

    /// <summary>The back key skips a state. It is consumed here, before the screens below check it in LateUpdate.</summary>
    protected override void Update()
    {
        if (Context == null || !IsVisible || IsCovered || !Input.KeyDown(KeyCode.Escape))
            return;
        Input.Take(KeyCode.Escape);
        autoAdvancementTimer.Reset();
        AdvanceTutorial();
    }

    protected override void LateUpdate()
    {
        if (HasScreenGone)
            Close();
        if (shownState is not { } state)
            return;
        UpdateOverlay(state);
        if (IsCovered || state.ProgressionMethod != Tutorial.State.Progression.AdvanceAfterTime
            || autoAdvancementTimer.Tick().Time < state.TimeUntilAdvancement)
            return;
        autoAdvancementTimer.Reset();
        AdvanceTutorial();
    }

    private void GoTo(Tutorial tutorial, int index)
    {
        stateIndex = index;
        if (index < tutorial.States.Length)
        {
            Tutorials.CurrentActiveState = index;
            SetState(tutorial, tutorial.States[index]).Forget();
            return;
        }

        LeaveState();
        if (tutorial.CompletesSelfWhenDone)
            Tutorials.MarkAsCompleted(tutorial);
        if (tutorial.CompletesOthersWhenDone is { } others)
            Tutorials.MarkAsCompleted(others);
        if (tutorial.PushesAnother && Tutorials.IsNotCompleted(tutorial.NextTutorial) && tutorial.NextTutorial is { } next)
        {
            Context = next;
            UpdateDisplay();
        }
        else
        {
            Close();
        }
    }

    private void PlayVideo(Tutorial.State state)
    {
        videoState = state;
        View!.ToggleVideo(true);
        View.VideoPlayer.Clip = state.VideoClip;
        View.VideoPlayer.AudioSource = View.VideoAudioSource;
        View.VideoPlayer.Play();
        WWiseHelper.PostEventWithoutCallback(state.OnStartVideo);
    }

    private void LeaveState()
    {
        stateVersion++;
        Disarm();
        (shownState, screen, target) = (null, null, null);
        if (videoState is not { } state)
            return;
        videoState = null;
        View!.VideoPlayer.Stop();
        View.VideoPlayer.Clip = null;
        WWiseHelper.PostEventWithoutCallback(state.OnStopVideo);
    }

    private void Close()
    {
        LeaveState();
        ClearContext();
        PVCHelper.Instance.PopTutorial().Forget();
    }

    private void ClearContext()
    {
        (Context, stateIndex) = (null, 0);
        (Tutorials.CurrentActive, Tutorials.CurrentActiveState) = (null, 0);
    }
}
