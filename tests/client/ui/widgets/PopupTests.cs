/*
 * Follows modal popups from the question to the answer on the main panel stack. The constructor
 * starts a game, takes the stack that PVCHelper uses and registers a three button popup, so that a
 * question asked through the helper finds its controller by panel type. Tests ask, step the host
 * until the popup is up, then click, press the back key or change the stack, and read the pair of
 * Pushed and Result. Nothing moves unless the host is stepped or run, so the number of steps
 * decides how far a push has come.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class PopupTests : IDisposable
{
    private readonly PanelType popupType = Assets.Get<PanelType>("panels/ThreeButtonPopup");

    private readonly TestGame game;
    private readonly PanelStage stage;
    private readonly PanelStackSystem main;
    private readonly GenericThreeButtonModalPopupPVC popup;

    public PopupTests()
    {
        var helper = Assets.Get<PVCHelper>("controllers/PVCHelper");
        // The game has to be made before Add is called, as Add goes through PVCHelper.Instance.
        game = new(
            new EventsController(), helper, new TutorialController(),
            Assets.Get<PaceConfigurationPopupController>("controllers/PaceConfigurationPopupController"));
        stage = new(game.Host);
        // The store is static; clearing it here, once the game has started, drops what start-up or
        // earlier tests put there.
        DataStore.Clear();
        // This is the very stack that the helper pushes to, so checks on it see the questions.
        main = game.Host.Run(helper.MainStack.LoadCached());
        stage.AddLayer(main);
        popup = Add<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV>(popupType);
    }

    public void Dispose()
    {
        stage.Dispose();
        game.Backend.Dispose();
    }

    [Fact]
    public void A_question_shows_what_it_was_given_and_answers_with_the_pressed_button()
    {
        // The second button and the footer get no details and so no place on screen. With
        // actionFirst the action text stands above the message.
        var answer = Ask(("Buy", EGenericThreeButtonModalResult.Button1), null, ("Never", EGenericThreeButtonModalResult.Button3), null, actionFirst: true);
        Assert.Equal("Header\nAction\nMessage\nBuy\nNever", game.Host.Texts());
        Assert.Equal("ThreeButtonPopup", DataStore.Get<string>(DataPaths.CurrentPanel));

        game.Host.Click("Never");
        Assert.Equal((true, EGenericThreeButtonModalResult.Button3), game.Host.Run(answer));
        // An answer does not take the popup away; here the one who asked has to pop it.
        stage.Run(main.PopAsync());

        // An empty label hides a button, and so does the result None, so only "Go" is left.
        // Popping the popup without a click gives Cancelled, while Pushed stays true.
        answer = Ask(
            ("", EGenericThreeButtonModalResult.Button1),
            ("Hidden", EGenericThreeButtonModalResult.None),
            ("Go", EGenericThreeButtonModalResult.Button3),
            null);
        Assert.Equal("Header\nMessage\nAction\nGo", game.Host.Texts());
        stage.Run(main.PopAsync());
        Assert.Equal((true, EGenericThreeButtonModalResult.Cancelled), game.Host.Run(answer));
    }

    /// <summary>
    /// The button with result 4 is pressed before the footer, the footer before the numbered
    /// buttons, and without either the first button shown. So "1 2 3 footer" gives 5, "1 4 footer"
    /// gives 4 and "2 3" gives 2.
    /// </summary>
    [Theory]
    [InlineData("1 3", 1)]
    [InlineData("2 3", 2)]
    [InlineData("3", 3)]
    [InlineData("1 2 3 footer", 5)]
    [InlineData("1 4 footer", 4)]
    public void The_back_key_presses_the_button_that_cancels_or_else_the_first(string shown, int pressed)
    {
        // There are only three buttons and a footer, so result 4 is put on the third button when 3
        // is not asked for.
        var answer = Ask(Details(1), Details(2), Details(3) ?? Details(4), shown.Contains("footer") ? ("Footer", (EGenericThreeButtonModalResult)5) : null);
        game.Host.Key(KeyCode.Escape);
        Assert.Equal((EGenericThreeButtonModalResult)pressed, game.Host.Run(answer).Result);

        (string, EGenericThreeButtonModalResult)? Details(int number) =>
            shown.Contains($"{number}") ? ($"Button {number}", (EGenericThreeButtonModalResult)number) : null;
    }

    [Fact]
    public void Showing_a_modal_again_keeps_a_pending_wait_and_replaces_a_finished_one()
    {
        // This popup is loaded into a container of its own and not pushed, so the test alone
        // decides when showing starts.
        var view = stage.AddController<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV>(popupType);
        view.SetParentViewContainer(stage.AddTabs(new()));
        stage.Run(view.LoadViewAsync());
        var modal = view.View!;
        // Before the first StartShowPopup there is nothing to wait for, and the wait gives false.
        Assert.False(game.Host.Run(modal.WaitForModalCompleteOrCancelled()));

        modal.StartShowPopup();
        var waiting = modal.WaitForModalCompleteOrCancelled();
        // The wait is still pending, so a second start must keep it, or the task already held by a
        // caller would never end.
        modal.StartShowPopup();
        modal.OnFinished();
        // The first outcome stands: a cancel after the finish changes nothing.
        modal.OnCancelled();
        Assert.True(game.Host.Run(waiting));

        // The finished wait is replaced by a new one, which the cancelled token ends at once with
        // false.
        modal.StartShowPopup(new(canceled: true));
        Assert.False(game.Host.Run(modal.WaitForModalCompleteOrCancelled()));
    }

    [Fact]
    public void Buttons_work_when_a_popup_is_shown_again_while_it_was_going()
    {
        var view = popup;
        stage.Run(main.PushAsync(view));
        // One short step leaves the hide under way when the show begins, and both are then awaited
        // together. The view must come out of this able to finish a new wait.
        var hide = view.HideAsync();
        game.Host.Step(0.05f);
        stage.Run(Task.WhenAll(view.ShowAsync(), hide));
        var answer = view.View!.WaitForModalCompleteOrCancelled();
        view.View.OnFinished();
        Assert.True(game.Host.Run(answer));
    }

    /// <summary>
    /// A click on "Yes" runs the first button's action and gives 1. If another panel hides the
    /// question unanswered, the footer's action runs and gives 10, but only if the footer is among
    /// the visible buttons; otherwise nothing runs.
    /// </summary>
    [Theory]
    [InlineData(GenericThreeButtonModalBehaviour.VisibleButtons.Button1, "Yes", 1)]
    [InlineData(GenericThreeButtonModalBehaviour.VisibleButtons.Button1 | GenericThreeButtonModalBehaviour.VisibleButtons.FooterButton, null, 10)]
    [InlineData(GenericThreeButtonModalBehaviour.VisibleButtons.Button1, null, 0)]
    public void An_authored_question_runs_the_actions_of_its_answer_and_goes(
        GenericThreeButtonModalBehaviour.VisibleButtons buttons,
        string? click,
        int expected)
    {
        var counter = new SceneObject("Counter").AddComponent<Counter>();
        var question = new SceneObject("Question").AddComponent<GenericThreeButtonModalBehaviour>();
        (question.buttons, question.headerText, question.button1Text, question.footerButtonText) = (buttons, "Sure?", "Yes", "Later");
        // The null stands for an empty entry in the authored list, which must be passed over.
        question.onButton1Pressed = [counter.Adding(1), null];
        question.onFooterButtonPressed = [counter.Adding(10)];
        var shown = question.ShowModalAsync();
        game.Host.Step(0.1f, 10);
        if (click != null)
            game.Host.Click(click);
        else
            stage.Run(main.PushAsync(stage.AddPanel("Opaque"))); // hides the question without an answer
        game.Host.Run(shown);
        game.Host.Step(0.1f, 5);
        Assert.Equal((expected, false), (counter.Sum, main.Contains(popup)));
    }

    [Fact]
    public void The_back_key_closes_a_popup_and_not_the_screen_below_as_well()
    {
        // A transparent popup leaves the screen below it showing, so both listeners are there when
        // the key is pressed.
        var (popup, screen) = (stage.AddPanel("Popup", type => type.VisibilityType = PanelType.Visibility.Transparent), stage.AddPanel("Screen"));
        CloseOnBackKey(popup);
        // The popup gets its listener first, is taken off and later pushed on top of the screen.
        // The listeners are thus set up in the opposite order to the stack, and one key press must
        // still close only the popup.
        stage.Run(main.PopAsync());
        CloseOnBackKey(screen);
        stage.Run(main.PushAsync(popup));

        game.Host.Key(KeyCode.Escape);
        game.Host.Step(0.1f, 10);
        Assert.Equal([screen], main);

        void CloseOnBackKey(ScriptedPanel panel)
        {
            stage.Run(main.PushAsync(panel));
            panel.View!.SceneObject.AddComponent<TriggerButtonOnAndroidBackButtonPressed>().eventTriggerOverride.Bind(() => main.PopAsync().Forget());
            // A step lets the new listener start before the stack changes again.
            game.Host.Step();
        }
    }

    [Theory]
    [InlineData("Yes", true)]
    [InlineData("No", false)]
    public void The_back_key_asks_before_it_ends_the_game(string answer, bool ends)
    {
        var home = stage.AddPanel("Home");
        stage.Run(main.PushAsync(home));
        var exit = home.View!.SceneObject.AddComponent<ExitGameOnAndroidBackButtonPressed>();
        exit.genericThreeButtonPromptPanel = new("panels/ThreeButtonPopup");
        game.Host.Step();
        game.Host.Key(KeyCode.Escape);
        game.Host.Step(0.1f, 10);
        Assert.Contains("Quit Game?", game.Host.Texts());
        // The log is followed from here on, before the click, so that the exit line cannot be
        // missed.
        using var log = new EngineLogTail();
        game.Host.Click(answer);
        game.Host.Step(0.1f, 5);
        // The prompt goes after either answer, and the home panel stays.
        Assert.Equal([home], main);
        // Whether the game was told to end is read from the log, since the test itself has to go
        // on running.
        Assert.Equal(ends, log.Texts.Exists(text => text.EndsWith("ExitGame: Exiting Game")));
    }

    [Theory]
    [InlineData("Find it on a run", ChooseCalibrationMethodModalPVC.ECalibrationMethodResult.CalibrationMission)]
    [InlineData("Set it by hand", ChooseCalibrationMethodModalPVC.ECalibrationMethodResult.ManualCalibration)]
    [InlineData("Cancel", null)]
    public void A_pace_prompt_has_gone_when_it_answers(string click, ChooseCalibrationMethodModalPVC.ECalibrationMethodResult? expected)
    {
        // The prompt finds its panel through the provider, so the panel is registered before the
        // question is asked.
        Add<ChooseCalibrationMethodModalPVC, ChooseCalibrationMethodModalPV>(Assets.Get<PanelType>("panels/ChooseCalibrationMethod"));
        var answer = PaceConfigurationPopupController.Instance.PromptUserForPaceConfigurationMethodAsync();
        game.Host.Step(0.1f, 10);
        game.Host.Click(click);
        // Stepping stops as soon as the answer is complete. The stack must be empty at that
        // moment; further steps would hide a popup that leaves too late.
        game.Host.StepUntil(() => answer.IsCompleted);
        Assert.Empty(main);
        if (expected != null)
            Assert.Equal(expected, game.Host.Run(answer));
        else
            Assert.Equal(
                "The user cancelled the pace calibration method selection prompt.",
                Assert.Throws<OperationCanceledException>(() => game.Host.Run(answer)).Message);
    }

    [Fact]
    public void A_question_whose_push_is_overtaken_still_waits_for_its_answer()
    {
        var (below, home) = (stage.AddPanel("Below"), stage.AddPanel("Home"));
        stage.Run(main.PushAsync([below, home]));
        // This overload of Ask does not step the host, so the test can catch the push while it is
        // still going.
        var answer = Ask("Sure?");
        game.Host.StepUntil(() => main.Contains(popup));
        // Removing the lower panel changes the stack during the push. The question must not take
        // this for a failed push or a cancel, so its answer stays open until the click.
        main.PopSpecific(below);
        game.Host.Step(0.1f, 10);
        Assert.False(answer.IsCompleted);

        game.Host.Click("Yes");
        Assert.Equal((true, EGenericThreeButtonModalResult.Button1), game.Host.Run(answer.AsFrameTask()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // its caller keeps the answered popup on the stack
    public void A_second_question_waits_for_the_answer_to_the_first(bool firstIsPopped)
    {
        // Both questions want the same popup before the host has stepped. The second must wait and
        // not overwrite the text or take the answer of the first.
        var (first, second) = (Ask("First?"), Ask("Second?"));
        game.Host.Step(0.1f, 10);
        Assert.Equal("First?\nYes", game.Host.Texts());
        game.Host.Click("Yes");
        game.Host.Run(first.AsFrameTask());
        if (firstIsPopped)
            main.PopSpecific(popup);
        // Whether or not the first popup was popped, the second question has to appear, unanswered
        // by the click meant for the first.
        game.Host.Step(0.1f, 15);
        Assert.Equal(("Second?\nYes", false), (game.Host.Texts(), second.IsCompleted));

        game.Host.Click("Yes");
        Assert.Equal(EGenericThreeButtonModalResult.Button1, game.Host.Run(second.AsFrameTask()).Result);
    }

    [Fact]
    public void A_sample_popup_shows_and_takes_only_itself_away()
    {
        var home = stage.AddPanel("Home");
        stage.Run(main.PushAsync(home));
        popup.TestLogoutPanel();
        game.Host.Step(0.1f, 10);
        game.Host.Click("Return to Menu");
        game.Host.Step(0.1f, 10);
        // Only the popup is popped; the panel below it stays on the stack.
        Assert.Equal([home], main);
    }

    private Task<(bool Pushed, EGenericThreeButtonModalResult Result)> Ask(string header) =>
        PVCHelper.Instance.MainPVCActionThenPushModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(
            popupType,
            pvc => pvc.SetupDetails(header, null, null, Color.White, Color.White, new("Yes", EGenericThreeButtonModalResult.Button1), null, null, null, false));

    private C Add<C, V>(PanelType type) where C : PanelViewControllerBehaviourBase<V>, new() where V : PanelViewBase
    {
        var controller = stage.AddController<C, V>(type);
        // The helper looks controllers up in this provider, so a controller that is only on the
        // stage would not be found.
        game.Host.Run(PVCHelper.Instance.MainProvider.LoadCached()).Add(controller);
        return controller;
    }

    private FrameTask<(bool Pushed, EGenericThreeButtonModalResult Result)> Ask(
        (string, EGenericThreeButtonModalResult)? b1, (string, EGenericThreeButtonModalResult)? b2,
        (string, EGenericThreeButtonModalResult)? b3, (string, EGenericThreeButtonModalResult)? footer, bool actionFirst = false)
    {
        var answer =
            PVCHelper.Instance.MainPVCActionThenPushModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(
            popupType, pvc =>
                pvc.SetupDetails("Header", "Message", "Action", Color.White, Color.White, Details(b1), Details(b2), Details(b3), Details(footer), actionFirst));
        // One second of steps brings the popup up, so callers can click or press a key right away.
        game.Host.Step(0.1f, 10);
        return answer.AsFrameTask();

        // Null stays null, which is how a caller leaves a button out.
        static GenericModalPopupButtonDetails? Details((string Label, EGenericThreeButtonModalResult Result)? button) =>
            button is { } given ? new(given.Label, given.Result) : null;
    }

    /// <summary>A target for authored actions that sums their arguments.</summary>
    public sealed class Counter : Component
    {
        public int Sum { get; private set; }

        /// <summary>
        /// The action calls Add by name on this component with the number as its one argument.
        /// Different numbers for different buttons let Sum tell which list ran: 1, 10, or 11 if
        /// both did.
        /// </summary>
        public AnyAction Adding(int number) => new()
        {
            componentInstance = this,
            nameOfMemberToInvoke = nameof(Add),
            actionParameters = [new() { configuredParam = new ConfiguredAnyActionParam_Int { Value = number } }],
        };

        public void Add(int number) => Sum += number;
    }
}
