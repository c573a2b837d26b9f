/*
 * Turns a voice's text into notes: Parse splits it into words, ParseWord separates pitches from
 * length, and ParseName gives each pitch in hertz. A malformed word ends in a FormatException.
 */
using System.Globalization;

namespace Trailvex.Engine;

/// <summary>One step of a voice: the frequencies that sound together, empty for a rest.</summary>
internal sealed record Note(IReadOnlyList<float> Frequencies, float Beats)
{
    /// <summary>
    /// The index is the semitone above C, with spaces for the black keys: F is at 5.
    /// </summary>
    private const string names = "C D EF G A B";

    public static IReadOnlyList<Note> Parse(string text, float usualBeats) =>
        [.. text.Split([' ', '|', '\n'], StringSplitOptions.RemoveEmptyEntries).Select(word => ParseWord(word, usualBeats))];

    private static Note ParseWord(string word, float usualBeats)
    {
        var parts = word.Split(':');
        var beats = parts.Length switch { 1 => usualBeats, 2 => ParseBeats(parts[1]), _ => 0 };
        // Written as a negation so that NaN, from an unreadable number or 0/0, is rejected as
        // well.
        if (!(beats > 0 && beats < 1000))
            throw new FormatException($"\"{word}\" is no note: the length is written as D4:2 or D4:1/2.");
        return new(parts[0] == "-" ? [] : [.. parts[0].Split('+').Select(ParseName)], beats);
    }

    private static float ParseBeats(string text) => text.Split('/') is [var over, var under] ? Number(over) / Number(under) : Number(text);

    private static float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : float.NaN;

    private static float ParseName(string name)
    {
        if (name == "x")
            return 440;
        var semitone = name.Length > 1 ? names.IndexOf(name[0]) : -1;
        var shift = semitone >= 0 ? name[1] switch { '#' => 1, 'b' => -1, _ => 0 } : 0;
        if (semitone < 0 || !int.TryParse(name.AsSpan(shift == 0 ? 1 : 2), out var octave) || octave is < 0 or > 9)
            throw new FormatException($"\"{name}\" is no note: write D4, F#3, x or -.");
        // Counts semitones from A4, MIDI note 69: D4 gives 2 + 60 - 69 = -7, about 293.7 Hz.
        return 440 * MathF.Pow(2, (semitone + shift + (octave + 1) * 12 - 69) / 12f);
    }
}
