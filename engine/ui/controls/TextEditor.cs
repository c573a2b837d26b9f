/*
 * Holds a field's text with a caret and an anchor, and changes them for typing, deleting and
 * moving. What lies between the two is the selection, whichever comes first; it is empty when they
 * are equal. Reset, Insert and Delete leave both at one place. Positions are char indexes into
 * Text, while the limit counts text elements, so a letter with a combining accent counts once. No
 * events are raised here, so a caller has to compare Text before and after.
 */
using System.Globalization;
using System.Text;

namespace Trailvex.Engine;

/// <summary>The editing state of a text field: caret, selection and allowed characters.</summary>
internal sealed class TextEditor
{
    private int anchor; // the other end of the selection

    public string Text { get; private set; } = "";
    public InputContent Content { get; set; }

    /// <summary>The maximum length in text elements; 0 is unlimited.</summary>
    public int Limit { get; set; }

    public int Caret { get; private set; }
    public int SelectionStart => Math.Min(Caret, anchor);
    public int SelectionEnd => Math.Max(Caret, anchor);
    public string SelectedText => Text[SelectionStart..SelectionEnd];

    /// <summary>Replaces the text without filtering it, and puts the caret at its end.</summary>
    public void Reset(string text)
    {
        Text = text;
        Caret = anchor = text.Length;
    }

    /// <summary>Replaces the selection with the allowed characters of <paramref name="text"/>.</summary>
    public void Insert(string text)
    {
        var (before, after) = (Text[..SelectionStart], Text[SelectionEnd..]);
        var added = Filter(text, before);
        if (Limit > 0)
        {
            // Reset ignores the limit, so the rest may already be too long, hence the floor of 0.
            // With limit 5, text "abcd" and "d" selected, inserting "xyz" leaves 2 free and gives
            // "abcxy".
            var free = Math.Max(0, Limit - Length(before + after));
            if (Length(added) > free)
                added = new StringInfo(added).SubstringByTextElements(0, free);
        }
        Text = before + added + after;
        Caret = anchor = before.Length + added.Length;
    }

    /// <summary>Deletes the selection, or else the character or word next to the caret.</summary>
    public void Delete(bool forwards, bool word)
    {
        // Only the caret moves, so the span between it and the anchor becomes the selection to
        // remove. At an end of the text Next returns the caret's own place and nothing is removed.
        if (SelectionStart == SelectionEnd)
            Caret = Next(forwards, word);
        var start = SelectionStart;
        Text = Text.Remove(start, SelectionEnd - start);
        Caret = anchor = start;
    }

    public void Step(bool forwards, bool word, bool select)
    {
        // Without extending, a step first collapses the selection to its edge in that direction.
        if (!select && SelectionStart != SelectionEnd)
            MoveTo(forwards ? SelectionEnd : SelectionStart, select);
        else
            MoveTo(Next(forwards, word), select);
    }

    public void MoveTo(int index, bool select)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!select)
            anchor = Caret;
    }

    public void SelectAll() => (anchor, Caret) = (0, Text.Length);

    private int Next(bool forwards, bool word)
    {
        // Stops are the starts of text elements and the end of the text, so a step can't split a
        // surrogate pair or an accented letter.
        var stops = StringInfo.ParseCombiningCharacters(Text).Append(Text.Length);
        // Word stops are the starts of words and both ends, which are tested first to keep the
        // indexes in range. In "ab, cd" they are 0, 4 and 6.
        if (word)
            stops = stops.Where(stop => stop == 0 || stop == Text.Length || !char.IsLetterOrDigit(Text[stop - 1]) && char.IsLetterOrDigit(Text[stop]));
        return forwards ? stops.FirstOrDefault(stop => stop > Caret, Text.Length) : stops.LastOrDefault(stop => stop < Caret, 0);
    }

    private string Filter(string text, string before)
    {
        var allowed = new StringBuilder();
        foreach (var letter in text.ReplaceLineEndings("\n"))
        {
            // Line endings are unified first, so a pasted CR LF counts as one break. Outside
            // multi-line fields breaks are dropped like other control characters.
            if (letter == '\n' && Content == InputContent.MultiLine || !char.IsControl(letter) && Allows(letter, before, allowed))
                allowed.Append(letter);
        }
        return allowed.ToString();
    }

    /// <summary>
    /// Letters accepted earlier in the same insertion count too: pasting "1-2.5.6" into an empty
    /// number field gives "12.56".
    /// </summary>
    private bool Allows(char letter, string before, StringBuilder typed) => Content switch
    {
        InputContent.Email => !char.IsWhiteSpace(letter),
        InputContent.Pin => char.IsAsciiDigit(letter),
        InputContent.Number when letter == '-' => before.Length + typed.Length == 0,
        InputContent.Number when letter == '.' => !$"{before}{typed}".Contains('.'),
        InputContent.Number => char.IsAsciiDigit(letter),
        _ => true,
    };

    private static int Length(string text) => new StringInfo(text).LengthInTextElements;
}
