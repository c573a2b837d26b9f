/*
 * Measures how much of one core the mixer needs for 0, 1, 5 and 20 looping sounds, by filling a
 * minute of output as fast as it can.
 */
using System.Diagnostics;

namespace Trailvex.Engine.Tests;

/// <summary>Run with <c>-explicit only -class *Benchmark -showLiveOutput</c>.</summary>
public sealed class SoundBenchmark(ITestOutputHelper output)
{
    [Fact(Explicit = true)]
    public void Mixing_a_minute()
    {
        var tone = Samples.Mono(Enumerable.Range(0, 48000).Select(i => MathF.Sin(i * 0.05f) * 0.1f));
        // 6,000 blocks of 960 values make 5,760,000, which is a minute of two channels at 48,000
        // samples a second.
        var block = new float[960];
        output.WriteLine("| sounds at once | share of one core |");
        foreach (var count in new[] { 0, 1, 5, 20 })
        {
            var mixer = new SoundMixer();
            for (var i = 0; i < count; i++)
            {
                // Every second sound gets a lower cutoff, so the mix holds both kinds.
                var sound = new MixedSound(loop: true, pan: 0) { Samples = tone, Cutoff = i % 2 == 0 ? MixedSound.OpenCutoff : 900 };
                sound.MoveTo(1, 0);
                mixer.Add(sound);
            }
            mixer.Fill(block);
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < 60 * 100; i++)
                mixer.Fill(block);
            // Computing time divided by the 60 seconds of sound; 0.6 s would be 1 %.
            output.WriteLine($"| {count,14} | {Stopwatch.GetElapsedTime(start).TotalSeconds / 60,17:P2} |");
        }
    }
}
