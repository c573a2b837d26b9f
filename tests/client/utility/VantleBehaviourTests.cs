/*
 * Tests the bindings that carry values from a game event or from the player into labels, canvas
 * groups and active states. Event bindings sit below a GameEventContextRoot; Announce changes its
 * context, and they react at once, without a frame. The player binding is evaluated as time passes
 * instead, so its test steps the host. Small private values and conditions feed the bindings.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class VantleBehaviourTests : IDisposable
{
    private readonly TestGame game = new(new EventsController(), new ThisClientEternalPlayerContext());
    /// <summary>
    /// Field initializers run in order, so the game already exists when the root is created.
    /// </summary>
    private readonly GameEventContextRoot root = new SceneObject("root").AddComponent<GameEventContextRoot>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_label_shows_text_and_colour_of_the_context_and_its_own_text_without_one()
    {
        // The label gets its own text and colour before the binding is added, because the binding
        // falls back to them later.
        var label = Below<Label>();
        (label.Text, label.Color) = ("No event", Color.White);
        var binding = label.SceneObject.AddComponent<VantleGameEventRichTextBehaviour>();
        (binding.ControlsTextContent, binding.Value, binding.ControlsTextColor, binding.ColorValue) = (true, new Score(), true, new ColorValue(1, 0, 0, 1));

        Announce(120);
        Assert.Equal(("120", new Color(1, 0, 0)), (label.Text, label.Color));

        Announce(null);
        // Losing the context brings back the label's own text but leaves the last colour.
        Assert.Equal(("No event", new Color(1, 0, 0)), (label.Text, label.Color));

        // Each binding gets a value of the wrong type.
        (binding.Value, binding.ColorValue) = (new ColorValue(), new Score());
        Announce(120);
        // With values of the wrong type both text and colour return to the label's own, even
        // though there is a context.
        Assert.Equal(("No event", Color.White), (label.Text, label.Color));
    }

    [Fact]
    public void An_object_shows_while_its_condition_holds()
    {
        var badge = new SceneObject("badge", root.Transform);
        var binding = Below<VantleGameEventActiveConditionBehaviour>();
        (binding.Target, binding.ActiveCondition) = (badge, new HasScore());

        Announce(0);
        Assert.False(badge.ActiveSelf);
        Announce(5);
        Assert.True(badge.ActiveSelf);
        Announce(0);
        Announce(null);
        // Without a context the badge is shown again, although the last condition had hidden it.
        Assert.True(badge.ActiveSelf);
    }

    /// <summary>
    /// Numbers are clamped, so 1.7 gives 1. The null case binds the string "0.3", which is not read
    /// as a number and leaves the alpha at 0.5.
    /// </summary>
    [Theory]
    [InlineData(0.25f, 0.25f)]
    [InlineData(1.7f, 1f)]
    [InlineData(-0.2f, 0f)]
    [InlineData(null, 0.5f)]
    public void A_group_fades_with_a_number(float? alpha, float shown)
    {
        var group = Below<CanvasGroup>();
        group.Alpha = 0.5f;
        var binding = group.SceneObject.AddComponent<VantleGameEventCanvasGroupBehaviour>();
        (binding.ControlsAlpha, binding.AlphaValue) = (true, alpha is { } number ? new FloatValue(number) : new StringValue("0.3"));

        Announce(1);

        Assert.Equal(shown, group.Alpha);
    }

    [Fact]
    public void A_binding_that_is_switched_off_hears_nothing()
    {
        var label = Below<Label>();
        var binding = label.SceneObject.AddComponent<VantleGameEventRichTextBehaviour>();
        (binding.ControlsTextContent, binding.Value) = (true, new Score());
        binding.Enabled = false;

        Announce(120);

        Assert.Equal("", label.Text);
    }

    [Fact]
    public void A_player_binding_is_evaluated_every_second_once_the_context_exists()
    {
        var label = Below<Label>();
        var binding = label.SceneObject.AddComponent<VantleEternalPlayerRichTextBehaviour>();
        var looks = 0;
        (binding.ControlsTextContent, binding.Value) = (true, new Looks(() => ++looks));
        game.Host.Step(0.5f, 4);
        // Two seconds pass without a player context, and the value is not asked for.
        Assert.Equal("", label.Text);

        // Only the side effect matters here: reading Instance brings the context into being.
        _ = ThisClientEternalPlayerContext.Instance;
        game.Host.Step(0.5f);
        Assert.Equal("1", label.Text);
        game.Host.Step(0.5f, 4);
        // Two more seconds add two evaluations to the first, which makes three.
        Assert.Equal("3", label.Text);
    }

    private void Announce(int? score) => root.CurrentEventContext = score is { } points ? new GameEventDetail { Score = points } : null;

    /// <summary>
    /// The component must sit below the root, since that is where its binding gets the context
    /// from.
    /// </summary>
    private T Below<T>() where T : Component, new() => new SceneObject(typeof(T).Name, root.Transform).AddComponent<T>();

    private sealed class Score : IValue<IEternalGameEventContext>
    {
        public string DescribeValue => "The event's score";
        public IValue ProvideValue(IEternalGameEventContext context) => new IntValue(context.Score);
    }

    private sealed class HasScore : ICondition<IEternalGameEventContext>
    {
        public bool Test(IEternalGameEventContext context, int decisionId) => context.Score > 0;
    }

    /// <summary>
    /// The value changes with each evaluation, so the label's text tells how many there were.
    /// </summary>
    private sealed class Looks(Func<int> count) : IValue<IEternalPlayerContext>
    {
        public string DescribeValue => "How often it was asked for";
        public IValue ProvideValue(IEternalPlayerContext context) => new IntValue(count());
    }
}
