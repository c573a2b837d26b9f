/*
 * Checks that WWiseHelper clamps RTPC values to the range from -10000 to 10000, finds or creates
 * named sound objects, and logs missing sounds instead of throwing. Results are read back from
 * SoundEngine and from the log that EngineLogTail collects.
 */
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class AudioHelperTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly EngineLogTail log = new();

    public void Dispose()
    {
        log.Dispose();
        host.Dispose();
    }

    /// <summary>
    /// The limit itself passes silently; only a value beyond it, such as 10000.5, is clamped and
    /// reported.
    /// </summary>
    [Theory]
    [InlineData(10000, 10000, false)]
    [InlineData(10000.5, 10000, true)]
    [InlineData(-20000, -10000, true)]
    public void Values_stay_within_what_the_sound_engine_takes(float value, float posted, bool isReported)
    {
        var rtpc = new SoundRtpc();
        var on = new SceneObject("Here");

        WWiseHelper.PostRTPC(rtpc, value, on);

        Assert.Equal(posted, SoundEngine.GetRtpc(rtpc, on));
        Assert.Equal(isReported, log.Texts.Exists(text => text.StartsWith("Invalid WWise RTPC Value")));
    }

    [Fact]
    public void A_graphs_sound_object_is_made_once_and_then_remembered()
    {
        var music = new StringVariable { Name = "MusicRoom" };

        var made = WWiseHelper.GetOrCreateRuntimeAudioObject(music);
        Assert.Equal("RuntimeAudioObjects/MusicRoom", made.Path);
        Assert.Same(made, WWiseHelper.GetOrCreateRuntimeAudioObject(music));
        // Clearing the log drops whatever the earlier calls wrote, so the last lookup alone must
        // stay silent.
        log.Texts.Clear();

        Assert.Same(made, WWiseHelper.GetOrCreateRuntimeAudioObject(music));
        Assert.Empty(log.Texts);
    }

    [Fact]
    public void A_missing_sound_is_only_reported()
    {
        WWiseHelper.PostEventWithoutCallback(null);
        WWiseHelper.PostSwitch(null);

        Assert.Equal(["Trying to post a null event!", "Trying to post a null switch!"], log.Texts);
    }
}
