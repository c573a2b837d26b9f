/*
 * Checks the test host itself: showing and pressing a view, reporting a wait that timed out, and
 * taking in an answer from another thread. Each test gets its own host and disposes it.
 */
namespace Trailvex.Engine.Tests;

public sealed class TestHostTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_shown_view_can_be_pressed_and_gives_way_to_the_next()
    {
        var first = host.Show<Greeting>();
        host.Click("Say hello");
        Assert.Equal("Hello!", host.Texts());
        // Showing a view again builds a new one and destroys the one before it.
        Assert.NotSame(first, host.Show<Greeting>());
        Assert.False(first.Exists());
        Assert.Equal("Say hello", host.Texts());
    }

    [Fact]
    public void A_wait_that_times_out_reports_the_log_and_a_screenshot()
    {
        EngineLog.Write(LogKind.Warning, "The door is locked.");
        var error = Assert.Throws<TestHostException>(() => host.StepUntil(() => false, limitSeconds: 1));
        Assert.Contains("The door is locked.", error.Message);
        // The path of the screenshot is the rest of the line after "The screen: ".
        var picture = error.Message.Split("The screen: ")[1].Split(Environment.NewLine)[0];
        Assert.True(new FileInfo(picture).Length > 0);
    }

    [Fact]
    public void An_answer_from_another_thread_arrives_while_the_test_steps()
    {
        var answer = Task.Run(() => Thread.CurrentThread.IsThreadPoolThread);
        Assert.True(host.Run(answer.AsFrameTask()));
    }

    private sealed class Greeting : Component, ILayout<Greeting>
    {
        private Label label = null!;

        /// <summary>
        /// The button reads v.label when pressed, by which time the layout has assigned it.
        /// </summary>
        public static Element Layout(Greeting v) =>
            Ui.Button(() => v.label.Text = "Hello!", Ui.Text("Say hello", new(24, Color.White)).As(out v.label)).Place(Align.Center);
    }
}
