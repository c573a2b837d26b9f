/*
 * Fills a screen with a focused input, a slider, fifty buttons in a scroll view, an animator and a
 * looping sequence, and checks that 500 frames at rest allocate nothing and ask for no drawing.
 */
namespace Trailvex.Engine.Tests;

public sealed class StillControlsTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_screen_full_of_controls_at_rest_allocates_and_draws_nothing()
    {
        var style = new TextStyle(18, Color.Black);
        new SceneObject("Input").AddComponent<EventSystem>();
        var rows = Enumerable.Range(0, 50).Select(i => Ui.Button(null, Ui.Text($"Row {i}", style)).Size(0, 72));
        Ui.Column(
            Ui.Input(null, "Name", style).As(out var field).Size(0, 72),
            Ui.Slider(null, 0, 1),
            Ui.Scroll(out _, Ui.Column([.. rows])).With<Element<ScrollView>, Animator>(animator => animator.Add(new("show", 1, _ => { }))).Flex()
        ).Fill();
        field.Focus();
        var sequence = new Sequence().Append(field.Transform.TweenScale(1.1f, 1)).SetLoops(-1);
        host.Step(0.1f, frames: 20);
        sequence.Rewind();
        // These frames and the capture come before the measurement, so that one-time work is not
        // counted in it.
        host.Step(0.1f, frames: 100);
        UiFrame.Png();
        UiFrame.SkipDraw();
        // Counts this thread only, so the frames must run on it.
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Step(0.1f, frames: 500);
        Assert.Equal((0, false), (GC.GetAllocatedBytesForCurrentThread() - before, UiFrame.NeedsDraw));
    }
}
