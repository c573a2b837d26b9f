/*
 * Tests toasts from the push to the moment they are gone, with the real controller and panel
 * assets. The constructor builds a game around the ToastController and adds its stack to a
 * PanelStage as a layer. Tests that need a message register a real controller through Add, while
 * those that only care about order use bare panels from NewType. Time passes only through Step,
 * which runs the host and the controller together. Results are read as text on screen, as panels
 * in sight, and as the count left on the stack.
 */
using Trailvex.Client.Events;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class ToastTests : IDisposable
{
    private readonly TestGame game;
    private readonly PanelStage stage;
    private readonly ToastController toasts = Assets.Get<ToastController>("controllers/ToastController");

    public ToastTests()
    {
        // The game comes first because the stage is built on its host.
        game = new(new EventsController(), toasts, Assets.Get<PVCHelper>("controllers/PVCHelper"));
        stage = new(game.Host);
        stage.AddLayer(toasts.toastStack);
    }

    public void Dispose()
    {
        stage.Dispose();
        game.Backend.Dispose();
    }

    /// <summary>
    /// The checks fall at 0.35, 2.25 and 2.85 seconds after the push. The toast must therefore
    /// still be there at 2.25 and have finished leaving by 2.85, when the awaited task is done too.
    /// </summary>
    [Fact]
    public void A_toast_slides_in_stays_its_time_and_slides_out()
    {
        Add<GenericToastPVC, GenericToastPV>("GenericToast", out var type).SetMessage("Code copied");
        var shown = toasts.TryPushAndWaitForToastAsync(type);
        Step(0.35f);
        Assert.Equal("Code copied", game.Host.Texts());
        Step(1.9f);
        Assert.Equal("Code copied", game.Host.Texts());
        Step(0.6f);
        Assert.True(shown.IsCompleted);
        Assert.Equal("", stage.Sight());
    }

    [Fact]
    public void An_arriving_toast_takes_the_place_of_the_shown_one_or_lies_on_it()
    {
        // The first two keep the default behaviour and replace what is shown; only the third is
        // set to Ignore and lies on top.
        var (first, second, above) = (NewType("First"), NewType("Second"), NewType("Above"));
        above.repeatedBehaviour = ToastPanelType.Behaviour.Ignore;

        var replaced = toasts.TryPushAndWaitForToastAsync(first);
        Step(1);
        var other = toasts.TryPushAndWaitForToastAsync(second);
        // One frame is enough for the exchange. The first panel's hide tween would take 0.3
        // seconds, so it is not waited for, and the task of the replaced toast completes as well.
        Step(0.05f);
        Assert.Equal("Second", stage.Sight());
        Assert.True(replaced.IsCompleted);

        Step(1);
        toasts.TryPushToast(above);
        Step(0.5f);
        Assert.Equal("Second Above", stage.Sight());
        Step(1.2f);
        Assert.Equal("Second", stage.Sight()); // the second toast's time ran out, and its pop removed the toast on top
        Assert.True(other.IsCompleted);
        Step(1.5f);
        // The second toast is gone only now, after its own hide tween.
        Assert.Equal("", stage.Sight());
    }

    [Fact]
    public void A_closed_notification_stays_away_when_the_next_toast_comes()
    {
        var message = new PushMessage("Halle", "Run?", new Dictionary<string, string>(), NotificationOpened: false);
        Add<NotificationToastPVC, NotificationToastPV>("NotificationToast", out var type).ShowWithNotification(message, null);
        toasts.TryPushToast(type);
        Step(1);
        // Closes the toast by hand, well before its time is up.
        SceneObject.FindAny<NotificationToastPV>()!.OnClose();
        Step(1);
        Assert.Equal("", game.Host.Texts());

        toasts.TryPushToast(NewType("Next"));
        Step(0.5f);
        // A closed toast left on the stack would come back into sight here, or be counted below.
        Assert.Equal("Next", stage.Sight());
        Step(4);
        Assert.Equal(("", 0), (stage.Sight(), toasts.toastStack.Count));
    }

    /// <summary>
    /// The pauses hit the first toast at different moments: in the same frame, while it slides in,
    /// while it rests, and near its end. Both messages use the same controller and panel. The
    /// second must still be there 1.9 seconds after its own push, so time already used up by the
    /// first may not shorten it.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.1f)]
    [InlineData(1)]
    [InlineData(2.4f)]
    public void A_second_message_replaces_the_first(float pause)
    {
        var toast = Add<GenericToastPVC, GenericToastPV>("GenericToast", out var type);
        toast.SetMessage("First");
        toasts.TryPushToast(type);
        Step(pause);
        toast.SetMessage("Second");
        toasts.TryPushToast(type);
        Step(1.9f);
        Assert.Equal("Second", game.Host.Texts());
        Step(1);
        Assert.Equal(("", 0), (stage.Sight(), toasts.toastStack.Count));
    }

    /// <summary>
    /// Tries orders nobody would write down by hand. The controller is shared by all seeds, so each
    /// round must end empty for the next to start clean. A fixed seed repeats the same sequence,
    /// and the failure message names it.
    /// </summary>
    [Fact]
    public void No_toast_stays_for_ever_however_they_come()
    {
        ToastPanelType[] types = [NewType("A"), NewType("B"), NewType("C")];
        types[2].repeatedBehaviour = ToastPanelType.Behaviour.Ignore;
        for (var seed = 0; seed < 30; seed++)
        {
            var random = new Random(seed);
            for (var i = 0; i < 12; i++)
            {
                toasts.TryPushToast(types[random.Next(3)]);
                // In one case of three no time passes and the next push falls into the same frame.
                // Otherwise the wait is 0.05 to 2.95 seconds, which reaches past a toast's whole
                // stay.
                if (random.Next(3) > 0)
                    Step(0.05f * random.Next(1, 60));
            }

            Step(12);
            Assert.True(stage.Sight() == "" && toasts.toastStack.Count == 0, $"Seed {seed} leaves {stage.Sight()} and {toasts.toastStack.Count} on the stack.");
        }
    }

    /// <summary>
    /// An empty player message counts as missing, just like null. Without any backend error the
    /// default text is shown.
    /// </summary>
    [Theory]
    [InlineData("Try again later", "Timed out", "Try again later")]
    [InlineData("", "Timed out", "Timed out")]
    [InlineData(null, null, "Something went wrong. Please try again.")]
    public void An_error_toast_falls_back_from_player_message_to_backend_message_to_default(string? forPlayer, string? fromBackend, string shown)
    {
        var toast = Add<GenericErrorToastPVC, GenericErrorToastPV>("ErrorToast", out var type);
        for (var again = 0; again < 2; again++) // twice: one error's message must not leak into the next
        {
            (toast.PlayerFacingMessage, toast.ExceptionContext) =
                (forPlayer, new("Buy", fromBackend == null ? null : new PlayFabError { ErrorMessage = fromBackend }));
            toasts.TryPushToast(type);
            Step(1);
            Assert.Equal(shown, game.Host.Texts());
            // Lets the toast leave completely, so the second round starts from an empty stack.
            Step(3);
            (forPlayer, fromBackend, shown) = (null, null, "Something went wrong. Please try again.");
        }
    }

    /// <summary>
    /// Counts are capped at the goal: 12 of 10 starts and ends as 10 with a full circle. A goal of
    /// zero counts as complete and gives a share of 1, not a division by zero.
    /// </summary>
    [Theory]
    [InlineData(4, 7, 10, "7", 0.7f, false)]
    [InlineData(12, 13, 10, "10", 1, true)]
    [InlineData(0, 0, 0, "0", 1, true)]
    public void A_daily_task_counts_up_after_it_has_come_in(int before, int after, int goal, string count, float share, bool isComplete)
    {
        var toast = Add<DailyTaskUpdatedToastPVC, DailyTaskUpdatedToastPV>("DailyTaskToast", out var type);
        (toast.PlayerFacingMessage, toast.oldValue, toast.newValue, toast.maxValue, toast.speed) = ("Defeat 10 enemies", before, after, goal, 0.5f);
        toasts.TryPushToast(type);
        Step(0.3f);
        // At 0.3 seconds the old count must still stand, because the counting waits until the
        // toast has come in. The outline for a finished task is already decided by then.
        Assert.Equal($"{Math.Min(before, goal)}", toast.View!.messageCount.Text);
        Assert.Equal(isComplete, toast.View.outlineImage.SceneObject.ActiveSelf);
        Step(0.7f);
        Assert.True(toast.View.IsProgressTweenComplete());
        Assert.Equal((count, share), (toast.View.messageCount.Text, toast.View.CircleProgressMeter.progressFillBar!.FillAmount));
    }

    /// <summary>
    /// A panel with no content but its name, which is what Sight reports.
    /// </summary>
    private ToastPanelType NewType(string name) =>
        new() { Name = name, VisibilityType = PanelType.Visibility.Transparent, viewTemplate = PanelStage.NewTemplate<Slider>(name) };

    /// <summary>
    /// Loads a panel type and registers its controller with both the stage and the toast provider.
    /// Call it before pushing the type; the returned controller takes the message.
    /// </summary>
    private C Add<C, V>(string panel, out ToastPanelType type) where C : PanelViewControllerBehaviourBase<V>, new() where V : ToastPV
    {
        type = Assets.Get<ToastPanelType>($"panels/{panel}");
        var controller = stage.AddController<C, V>(type);
        toasts.toastProvider.Add(controller);
        return controller;
    }

    private void Step(float seconds)
    {
        // Splits the time into frames of 0.05 seconds, so 0.35 makes 7. Rounding keeps a float
        // product just under a whole number from losing a frame, and zero seconds run none.
        for (var frames = (int)MathF.Round(seconds * 20); frames > 0; frames--)
        {
            game.Host.Step(0.05f);
            // The test has to drive the controller itself, once per frame after the host.
            toasts.Update();
        }
    }

    /// <summary>
    /// Both tweens last 0.3 seconds, so a toast takes visible time to come and go and can be
    /// interrupted on the way.
    /// </summary>
    private sealed class Slider : TweenedPanelView
    {
        protected override void Awake()
        {
            RegisterShowTween(new Sequence().Append(Transform.TweenScale(1, 0.3f)));
            RegisterHideTween(new Sequence().Append(Transform.TweenScale(0.5f, 0.3f)));
        }
    }
}
