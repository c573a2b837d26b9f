using System.Globalization;

namespace Trailvex.Engine;

/// <summary>A text with mark-up that can be shown up to any of its letters.</summary>
internal sealed class TypedText
{
    private readonly string text;
    private readonly List<int> ends = [0]; // where the text may be cut: after each letter, never inside a tag

    public TypedText(string text)
    {
        this.text = text;
        for (var i = 0; i < text.Length;)
        {
            if (TagLength(i) is var tag and > 0)
            {
                i += tag;
                continue;
            }
            i += StringInfo.GetNextTextElementLength(text, i);
            ends.Add(i);
        }
        ends[^1] = text.Length;
    }

    public int Letters => ends.Count - 1;

    public string FirstLetters(int count) => text[..ends[count]];

    private int TagLength(int start)
    {
        if (text[start] != '<' || start + 1 == text.Length || !char.IsLetter(text[start + 1]) && text[start + 1] is not ('/' or '#'))
            return 0;
        return text.IndexOf('>', start) - start + 1;
    }
}
