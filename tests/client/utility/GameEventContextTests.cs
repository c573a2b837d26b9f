/*
 * Checks the components that tie a scene to a player's game event records, and the component that
 * runs an event's custom action. GameEventStage supplies the event, the records and a backend with
 * prepared answers; each Fetch replaces the player's records, and the roots react to it. Custom
 * actions report back through handlers, which ActionOf wires to write into a list in the order
 * they finish.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Utility;
using Mode = Trailvex.Client.Utility.EventContextSelectionMode;

namespace Trailvex.Client.Tests;

public sealed class GameEventContextTests : IDisposable
{
    /// <summary>
    /// The number is the hours until the record's event ends, so a negative one is over.
    /// </summary>
    private static readonly (string, int)[] over = [("long over", -9), ("just over", -1)];
    private static readonly (string, int)[] open = [("short", 1), ("long", 9), ("as long", 9)];

    private readonly GameEventStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Among open records the one that ends last wins, and among equals the first. Among those over
    /// it is the one that ended most recently. The Only modes give nothing rather than fall back,
    /// and so does an unknown mode.
    /// </summary>
    [Theory]
    [InlineData(Mode.PreferActiveEvent, "long", "just over", "long")]
    [InlineData(Mode.PreferExpiredEvent, "just over", "just over", "long")]
    [InlineData(Mode.OnlyActiveEvent, "long", null, "long")]
    [InlineData(Mode.OnlyExpiredEvent, "just over", "just over", null)]
    [InlineData((Mode)7, null, null, null)]
    public void The_mode_chooses_among_the_player_s_records(Mode mode, string? ofAll, string? ofThoseOver, string? ofThoseOpen)
    {
        var root = new SceneObject("root").AddComponent<GameEventContextRoot>();
        root.ContextSelectionMode = mode;

        Assert.Equal((ofAll, ofThoseOver, ofThoseOpen), (PickOf([.. over, .. open]), PickOf(over), PickOf(open)));

        string? PickOf((string Name, int Hours)[] records) =>
            root.PickContext(stage.Event, [.. records.Select(record => stage.RecordOf(record.Name, record.Hours))])?.ContextId;
    }

    [Fact]
    public void An_automatic_root_finds_its_record_follows_it_and_tells_it_every_two_seconds()
    {
        var told = new List<string?>();
        var owner = new SceneObject("root");
        // The owner stays inactive until the root is configured and records are there, so that
        // activation finds both.
        owner.SetActive(false);
        var root = owner.AddComponent<GameEventContextRoot>();
        (root.Automatic, root.GameEventReference) = (true, stage.Reference);
        root.OnCurrentEventContextUpdated += context => told.Add(context?.ContextId);

        stage.Fetch(("short", 1), ("long", 9));
        owner.SetActive(true);
        Assert.Equal(["long"], Told());
        // Five steps of 0.5 make 2.5 seconds, which holds one two-second tick.
        stage.Game.Host.Step(0.5f, 5);
        Assert.Equal(["long", "long"], Told());

        // The followed record is over now, but the root keeps it while it exists, although "short"
        // is still open. Once it is gone, another one is picked.
        stage.Fetch(("short", 1), ("long", -1));
        Assert.Equal("long", Told()[0]);
        stage.Fetch(("short", 1));
        Assert.Equal("short", Told()[0]);
        stage.Fetch(("new", 5));
        Assert.Equal("new", root.CurrentEventContext?.ContextId);

        List<string?> Told()
        {
            List<string?> all = [.. told];
            told.Clear();
            return all;
        }
    }

    [Fact]
    public void A_task_is_found_again_in_the_new_record_of_its_event()
    {
        var root = new SceneObject("root").AddComponent<GameEventTaskContextRoot>();
        stage.Fetch(("calendar", 5));
        Assert.Null(root.CurrentEventTaskContext);
        var first = EventsController.Instance.CurrentEvents![0].GetTask(GameEventStage.Feather);
        root.CurrentEventTaskContext = first;

        // The new record holds a task with the same id, so the root swaps its old task object for
        // that one.
        stage.Fetch(("another month", 5));
        Assert.Equal(GameEventStage.Feather, root.CurrentEventTaskContext?.ContextId);
        Assert.NotSame(first, root.CurrentEventTaskContext);

        stage.Fetch();
        Assert.Null(root.CurrentEventTaskContext);
    }

    [Fact]
    public void A_custom_action_sends_its_parameters_and_brings_the_changed_event()
    {
        stage.Fetch(("calendar", 5));
        stage.Game.Backend.Answer(
            "ExecuteCustomActionOnGameEvent",
            new ExecuteGameEventCustomActionResponse { UpdatedGameEvents = [stage.RecordOf("calendar", 5, score: 70)] });
        var told = new List<string>();
        var action = ActionOf("StartNewDay", told);
        // Create chooses the input type from the sample value. The provider then yields 12, and
        // that is sent instead of 0.
        var day = CustomActionParameterInput.Create("Day", new IntValue(0));
        ((CustomActionParameterInput<IntValue>)day).Provider = () => new(12);
        action.ParameterInputs = [day];

        stage.Game.Host.Run(action.ExecuteAsync());

        var sent = stage.Game.Backend.RequestOf<ExecuteGameEventCustomActionRequest>("ExecuteCustomActionOnGameEvent");
        Assert.Equal((stage.Event.Id, "StartNewDay", 12), (sent.GameEventId, sent.CustomActionId, sent.IntegerValues["Day"]));
        // The record in the answer takes the place of the one fetched before instead of being
        // added to it.
        Assert.Equal(70, Assert.Single(EventsController.Instance.CurrentEvents!).Score);
        Assert.Equal(["done", "done later"], told);
    }

    [Fact]
    public void What_goes_wrong_with_a_custom_action_is_told_to_its_layout()
    {
        var told = new List<string>();
        stage.Game.Backend.Refuse("ExecuteCustomActionOnGameEvent", PlayFabErrorCode.EventNotFound, "not now");

        stage.Game.Host.Run(ActionOf("StartNewDay", told).ExecuteAsync());
        // The event has no such action, so the message tells of the missing id and isn't the
        // backend's refusal.
        stage.Game.Host.Run(ActionOf("Unknown", told).ExecuteAsync());

        Assert.Equal(
            [
                "not now",
                "not now later",
                .. Twice($"Custom action not found with id Unknown for game event \"{stage.Event.Id}\". This behavior is configured incorrectly."),
            ],
            told);
        // A null value gives Create no type to choose an input by.
        Assert.Throws<NotSupportedException>(() => CustomActionParameterInput.Create("Day", null));

        static string[] Twice(string text) => [text, $"{text} later"];
    }

    private GameEventExecuteCustomAction ActionOf(string id, List<string> told)
    {
        var action = new SceneObject("action").AddComponent<GameEventExecuteCustomAction>();
        (action.TargetGameEvent, action.ActionId) = (stage.Reference, id);
        action.OnCustomActionSuccessfullyExecuted.Bind(() => told.Add("done"));
        action.OnCustomActionSuccessfullyExecutedAsync!.Add(() => Tell("done later"));
        action.OnErrorExecutingCustomAction.Bind(error => told.Add(error.Message));
        action.OnErrorExecutingCustomActionAsync!.Add(error => Tell($"{error.Message} later"));
        return action;

        // Adds its entry a frame later; finding it in the list after ExecuteAsync shows that the
        // handlers are awaited.
        async FrameTask Tell(string news)
        {
            await FrameTask.NextFrame();
            told.Add(news);
        }
    }
}
