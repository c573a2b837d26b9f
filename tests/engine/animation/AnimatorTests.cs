/*
 * Tests how the Animator plays clips, by frames or by hand. Three clips write the time they are
 * sampled at into fields: show and hide share layer 0 and glow is alone on layer 1. The tests
 * start clips by hash or trigger, step the host and compare those fields with the state reported.
 */
namespace Trailvex.Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Animator animator = new SceneObject("Confetti").AddComponent<Animator>();
    /// <summary>
    /// -1 means that a clip was never sampled, as 0 is a real time.
    /// </summary>
    private float show = -1, hide = -1, glow = -1;

    public AnimatorTests()
    {
        animator.Add(new("show", 1, time => show = time));
        animator.Add(new("hide", 0.5f, time => hide = time));
        animator.Add(new("glow", 2, time => glow = time), layer: 1);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_clip_plays_once_and_tells_where_it_is()
    {
        Assert.Equal(default, animator.GetState(0));
        animator.Play(Animator.Hash("show"));
        Assert.Equal(0, show);
        host.Step(0.25f);
        animator.Play(Animator.Hash("show")); // already playing
        host.Step(0.25f);
        Assert.Equal((0.5f, new(Animator.Hash("show"), 0.5f)), (show, animator.GetState(0)));
        host.Step(7);
        // After its end the clip holds its last time of 1 and no longer counts as playing, so the
        // next Play starts it from 0.
        Assert.Equal((1, 1, false), (show, animator.GetState(0).NormalizedTime, animator.IsPlaying("show")));
        animator.Play(Animator.Hash("show"));
        Assert.Equal(0, show);
    }

    [Fact]
    public void A_clip_ends_the_other_of_its_layer_only()
    {
        animator.SetTrigger("show");
        animator.SetTrigger("glow");
        host.Step(0.25f);
        animator.SetTrigger("hide");
        host.Step(0.25f);
        // Hide stopped show at 0.25, while glow ran on through both frames to 0.5.
        Assert.Equal((0.25f, 0.25f, 0.5f), (show, hide, glow));
        // A layer without clips reports hash 0 and doesn't throw.
        Assert.Equal((0, true), (animator.GetState(7).ShortNameHash, animator.IsPlaying("glow")));
    }

    [Fact]
    public void It_can_be_stepped_by_hand()
    {
        animator.Enabled = false;
        animator.Play(Animator.Hash("show"));
        host.Step();
        Assert.Equal(0, show);
        animator.SetTime(0.75f);
        // SetTime only moves the clip's time; the clip's action sees it when Sample is called.
        Assert.Equal(0, show);
        animator.Sample();
        Assert.Equal(0.75f, show);
    }

    [Fact]
    public void An_unknown_clip_is_named_in_the_log()
    {
        using var log = new EngineLogTail();
        animator.SetTrigger("Emit");
        Assert.Equal((LogKind.Warning, "Confetti (Animator): There is no animation named 'Emit'."), Assert.Single(log.Entries));
    }
}
