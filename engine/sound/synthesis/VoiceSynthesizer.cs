/*
 * Plays a voice by laying out its notes on a timeline and rendering that block by block. The
 * constructor turns each note of each repeat into synthesizers with a start in samples. AddTo then
 * sums them for the current block, runs the echo over the sum and adds the result to the caller's
 * mix. Each call moves the position on, so blocks must be fetched in order.
 */
namespace Trailvex.Engine;

/// <summary>Renders the notes of a voice, block after block.</summary>
internal sealed class VoiceSynthesizer
{
    public const int BlockLength = 1024;

    private readonly List<NoteSynthesizer> notes = [];
    private readonly EchoLine? echo;
    private readonly int length;
    private int position;

    public VoiceSynthesizer(SoundVoice voice, float secondsPerBeat)
    {
        length = (int)MathF.Ceiling((voice.Beats * secondsPerBeat + voice.Tail) * SoundSamples.MixRate) + 1;
        echo = voice.Echo == null ? null : new(voice.Echo);
        var start = 0f;
        for (var round = 0; round < voice.Repeat; round++)
        {
            foreach (var note in voice.Parsed)
            {
                var seconds = note.Beats * secondsPerBeat;
                foreach (var frequency in note.Frequencies)
                    notes.Add(new(voice, (int)(start * SoundSamples.MixRate), frequency, seconds, note.Frequencies.Count));
                // A note without frequencies still moves the start, so it works as a rest.
                start += seconds;
            }
        }
    }

    /// <summary>Whether the last note and its echo have died away.</summary>
    public bool HasEnded => position >= length;

    /// <summary>Adds the next <see cref="BlockLength"/> samples to <paramref name="mix"/>.</summary>
    public void AddTo(Span<float> mix, float volume)
    {
        // The last block is cut to the samples left; after the end it is empty.
        Span<float> block = stackalloc float[Math.Clamp(length - position, 0, BlockLength)];
        foreach (var note in notes)
            note.AddTo(block, position);
        echo?.AddTo(block);
        for (var i = 0; i < block.Length; i++)
            mix[i] += block[i] * volume;
        position += BlockLength;
    }
}
