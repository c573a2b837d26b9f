/*
 * Checks that PVCHelper finds controllers by panel type, pushes and pops them, runs an action
 * before a push and returns the answer of a modal, and that PanelPusher and PanelPopper work on
 * the same stacks. The constructor loads the main stack and provider through the helper's own
 * references, puts the stack on the stage and registers Map and Gear. The helper comes from the
 * asset store, so Dispose empties and releases what a test has put into it.
 */
using Trailvex.Client.Events;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

/// <summary>The helper with the game's own stacks and providers.</summary>
public sealed class PVCHelperTests : IDisposable
{
    private readonly PVCHelper helper = Assets.Get<PVCHelper>("controllers/PVCHelper");
    private readonly TestGame game;
    private readonly PanelStage stage;
    private readonly PanelStackSystem main;
    private readonly PanelViewControllerProvider provider;
    private readonly ScriptedPanel map;
    private readonly ScriptedPanel gear;

    public PVCHelperTests()
    {
        game = new(new EventsController(), helper);
        stage = new(game.Host);
        (main, provider) = (Run(helper.MainStack.LoadCached()), Run(helper.MainProvider.LoadCached()));
        stage.AddLayer(main);
        (map, gear) = (stage.AddPanel("Map"), stage.AddPanel("Gear"));
        // The helper resolves a panel type through this provider, so a panel must be registered
        // here before it can be pushed by type.
        provider.Add(map);
        provider.Add(gear);
    }

    public void Dispose()
    {
        // Clearing comes first, while the stacks are still loaded and the stage can still run
        // frames; only then are the references released and the stage and game taken down.
        Run(helper.ClearAllStacksAndProvidersAsync());
        Run(helper.Dispose().AsTask());
        stage.Dispose();
        game.Dispose();
    }

    [Fact]
    public void Panels_are_pushed_by_their_type_and_popped()
    {
        // Gear is pushed by its type and then again as a controller; popping two leads back to
        // Map.
        Run(helper.PushMain(map.PanelType!));
        Run(helper.PushMain(gear.PanelType!));
        Run(helper.PushMain(gear));
        Run(helper.PopMain(2));
        Assert.Equal("Map", stage.Sight());

        // No provider knows this new type, so no controller is found. That is reported as an error
        // and does not throw.
        Run(helper.PushMain(new PanelType()));
        Assert.Contains(stage.Errors, text => text.Contains("Trying to push a null controller"));

        Run(helper.PushMain(gear));
        // A count of zero still takes one panel off: Map and Gear become Map.
        Run(helper.PopMain(0));
        Assert.Equal([map], main);

        Run(helper.ClearAllStacksAndProvidersAsync());
        // The providers are emptied along with the stacks, so the type of Map no longer leads to a
        // controller.
        Assert.Null(Run(helper.GetMainPVC<ScriptedPanel>(map.PanelType)));
        Assert.Equal("", stage.Sight());
    }

    [Fact]
    public void Stacks_and_providers_can_be_used_again_after_they_were_released()
    {
        Run(helper.PushMain(map));
        // Releases the loaded stacks, hence the null cache below. PopToast then loads its stack on
        // demand, which shows that the helper stays usable after Dispose.
        Run(helper.Dispose().AsTask());
        Assert.Null(helper.MainStack.Cached);
        Run(helper.PopToast());
        Assert.NotNull(helper.ToastStack.Cached);
    }

    [Fact]
    public void A_panel_gets_its_data_before_it_is_pushed()
    {
        // Starts as true so that the check below also fails if the action did not run at all.
        var loadedBefore = true;
        Assert.True(Run(helper.MainPVCActionThenPush<ScriptedPanel>(gear.PanelType!, panel => loadedBefore = panel.IsViewLoaded)));
        Assert.False(loadedBefore);
        Assert.Equal("Gear", stage.Sight());

        // An unknown type and a missing action both give false without an error. An action that
        // throws gives false too, but is logged, and Map is not pushed.
        Assert.False(Run(helper.MainPVCActionThenPush<ScriptedPanel>(new PanelType(), _ => { })));
        Assert.False(Run(helper.MainPVCActionThenPush<ScriptedPanel>(map.PanelType!, null)));
        Assert.Empty(stage.Errors);
        Assert.False(Run(helper.MainPVCActionThenPush<ScriptedPanel>(map.PanelType!, _ => throw new IOException("No."))));
        Assert.Contains("Exception when executing PVCActionThenPush's action", Assert.Single(stage.Errors));
        Assert.Equal([gear], main);
    }

    [Fact]
    public void A_modal_hands_its_answer_to_whoever_opened_it()
    {
        var question = AddQuestion(new());
        // The task ends only when the modal is answered or removed, so it is not run here. Two
        // frames bring the modal up, after which its view exists.
        var asked = helper.MainPVCActionThenPushModal<Question, QuestionView, int>(question.PanelType!, modal => modal.Default = 1);
        stage.Host.Step(frames: 2);
        question.View!.Answer(7);
        Assert.Equal((true, 7), Run(asked));
        // This variant leaves the answered modal on the stack, so the test pops it before asking
        // again.
        Assert.Equal([question], main);

        Run(helper.PopMain());
        asked = helper.MainPVCActionThenPushModal<Question, QuestionView, int>(question.PanelType!, modal => modal.Default = 1);
        stage.Host.Step(frames: 2);
        // Popping the modal unanswered counts as a cancel, and the answer is then the 1 that the
        // action stored in Default before the push.
        Run(helper.PopMain());
        Assert.Equal((true, 1), Run(asked));

        SceneObject.Destroy(question.SceneObject);
        stage.Host.Step();
        // The controller is gone, so no modal can be opened: the flag is false and the answer is
        // the default of int.
        Assert.Equal((false, 0), Run(helper.MainPVCActionThenPushModal<Question, QuestionView, int>(question.panelType!, _ => { })));
    }

    [Fact]
    public void A_modal_without_data_is_removed_once_it_is_answered_and_nothing_else()
    {
        // Builds a second helper asset only to obtain an asset reference to a panel type that the
        // test controls.
        using var content = new ContentFolder()
            .Add("Question.json", """{ "$type": "PanelType" }""")
            .Add("Other.json", """{ "$type": "PVCHelper", "GenericThreeButtonPopupPanelType": "Question" }""");
        var reference = content.Store.Get<PVCHelper>("Other").GenericThreeButtonPopupPanelType;
        // Loads the type through the reference first, so the template is set on the cached type
        // that PushMainModal will resolve.
        var question = AddQuestion(Run(reference.LoadCached()));
        var popup = stage.AddPanel("Popup", type => type.VisibilityType = PanelType.Visibility.Transparent);

        var asked = helper.PushMainModal<Question, QuestionView, int>(reference);
        stage.Host.Step(frames: 2);
        // Puts another panel above the modal before it is answered. Removal must therefore pick
        // out the question itself; popping the top would take Popup.
        Run(helper.PushMain(popup));
        question.View!.Answer(3);
        Assert.Equal((true, 3), Run(asked));
        Assert.Equal([popup], main);
    }

    [Fact]
    public void Pushers_and_poppers_act_by_themselves_or_when_asked()
    {
        Run(helper.PushMain(map));
        var o = new SceneObject("Opener");
        // Keeps the object inactive while the components are set up, because the pusher acts on
        // OnEnable and would otherwise run with its fields still unset.
        o.SetActive(false);
        var pusher = o.AddComponent<PanelPusher>();
        (pusher.stack, pusher.provider, pusher.panelType) = (main, provider, gear.PanelType);
        (pusher.pushEvent, pusher.clearBeforePush) = (RegisterEvent.OnEnable, true);
        var popper = o.AddComponent<PanelPopper>();
        (popper.referenceMode, popper.stackReference) = (AssetReferenceMode.Address, new("panels/MainStack"));

        o.SetActive(true);
        stage.Host.Step(frames: 2);
        // Map is gone because clearBeforePush empties the stack before Gear comes.
        Assert.Equal([gear], main);
        Assert.Equal("Gear", stage.Sight());

        // The popper finds its stack by address, and main ending up empty shows that this is the
        // same stack the helper uses.
        Run(popper.PopAsync());
        Assert.Empty(main);
    }

    [Fact]
    public void A_popper_also_pops_another_stack_than_its_panels()
    {
        var popups = stage.AddStack("Popups");
        Run(helper.PushMain(map));
        Run(popups.PushAsync(gear));
        // The popper sits in the view of Map, which is on main, but its stack field names Popups.
        // Only Popups may lose a panel.
        var popper = map.View!.SceneObject.AddComponent<PanelPopper>();
        popper.stack = popups;

        Run(popper.PopAsync());

        Assert.Equal((1, 0), (main.Count, popups.Count));
    }

    private Question AddQuestion(PanelType type)
    {
        // Without a template on the type the controller would have no view to load, so it is set
        // before the modal can be opened.
        type.viewTemplate = PanelStage.NewTemplate<QuestionView>("Question");
        var question = stage.AddController<Question, QuestionView>(type);
        provider.Add(question);
        return question;
    }

    private void Run(Task work) => stage.Run(work);

    private T Run<T>(FrameTask<T> work) => Run(work.AsTask());

    private T Run<T>(Task<T> work)
    {
        stage.Run(work);
        return work.Result;
    }

    private sealed class Question : KelvadiPVCModalBehaviour<QuestionView, int>
    {
        public int Default { get; set; }

        /// <summary>
        /// Completion gives the number chosen in the view; cancellation gives Default.
        /// </summary>
        public override async FrameTask<int> WaitForModalCompletedOrCancelled() =>
            await View!.WaitForModalCompleteOrCancelled() ? View.Chosen : Default;
    }

    private sealed class QuestionView : AbstractGenericModalPopupPV<Question, QuestionView>
    {
        public int Chosen { get; private set; }

        public void Answer(int number)
        {
            // Set before OnFinished, which ends the wait and lets the controller read the number.
            Chosen = number;
            OnFinished();
        }
    }
}
