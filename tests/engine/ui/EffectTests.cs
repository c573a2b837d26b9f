/*
 * Drives a film player and a particle effect through time with a TestHost, which is new for each
 * test because xUnit creates the class anew, and compares what is shown at chosen moments.
 */
namespace Trailvex.Engine.Tests;

public sealed class EffectTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    private static Sprite Picture() =>
        Sprite.FromBytes("""<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"><rect width="8" height="8"/></svg>"""u8.ToArray());

    [Fact]
    public void A_film_shows_each_picture_for_its_time_and_stays_on_the_last()
    {
        var (first, last) = (Picture(), Picture());
        var screen = new SceneObject("Screen").AddComponent<Image>();
        var player = screen.SceneObject.AddComponent<VideoPlayer>();
        // Without a clip Play must leave the player stopped rather than throw.
        player.Play();
        Assert.False(player.IsPlaying);
        player.Clip = new() { Frames = [new() { Picture = first, Seconds = 0.5f }, new() { Picture = last, Seconds = 1 }] };
        player.Play();
        Assert.Equal((first, 1.5), (screen.Sprite, player.Length));
        host.Step();
        Assert.Equal(first, screen.Sprite);
        host.Step();
        Assert.Equal(last, screen.Sprite);
        // Two seconds exceed the film's whole length of 0.5 + 1 = 1.5, so it has to stop here
        // without clearing the last picture.
        host.Step(2);
        Assert.Equal((last, false), (screen.Sprite, player.IsPlaying));
    }

    [Fact]
    public void Sparks_fly_fade_and_let_the_screen_rest()
    {
        var effect = new SceneObject("Sparks").AddComponent<ParticleEffect>();
        effect.Style = new([Color.White], Size: 20, Burst: 30, Rate: 40, Life: 0.5f);
        var dark = host.Png();
        effect.Play();
        host.Step(0.2f);
        Assert.NotEqual(dark, host.Png());
        effect.Stop();
        // Three frames of 0.2 make 0.6, longer than the Life of 0.5, so even a spark born just
        // before Stop is gone and the picture equals the dark one again.
        host.Step(0.2f, 3);
        Assert.Equal(dark, host.Png());
        host.Step();
        Assert.False(UiFrame.NeedsDraw);
    }
}
