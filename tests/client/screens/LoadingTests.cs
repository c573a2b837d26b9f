/*
 * Checks that a dismissed loading screen goes away, whether the dismissal follows the request
 * without a single step between them or comes after 10 steps of 0.1 seconds, when the panel is
 * already in sight.
 */
using Trailvex.Client.Screens;

namespace Trailvex.Client.Tests;

public sealed class LoadingTests : IDisposable
{
    private readonly WorldStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(10)]
    public void The_loading_screen_closes_when_dismissed_even_while_it_appears(int frames)
    {
        var loading = SceneObject.FindAny<LoadingPVC>()!;
        loading.LoadingScreenRequested();
        stage.Host.Step(0.1f, frames);
        if (frames > 0)
            Assert.Equal("Loading", stage.Sight());

        loading.LoadingScreenDismissed();
        stage.Settle();
        Assert.Equal("", stage.Sight());
    }
}
