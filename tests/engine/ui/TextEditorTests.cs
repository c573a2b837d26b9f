/*
 * Exercises TextEditor alone, with no scene or host: Edit makes one with its content type, limit
 * and text, and the tests then insert, step, select and delete. Positions count UTF-16 characters,
 * while steps, deletions and the limit go by whole letters as a reader sees them.
 */
namespace Trailvex.Engine.Tests;

public sealed class TextEditorTests
{
    /// <summary>
    /// Reset leaves the caret at the end of the text, which the tests build on. A limit of 0 means
    /// none.
    /// </summary>
    private static TextEditor Edit(string text, InputContent content = InputContent.Standard, int limit = 0)
    {
        var editor = new TextEditor { Content = content, Limit = limit };
        editor.Reset(text);
        return editor;
    }

    /// <summary>
    /// Standard drops tabs and line breaks, and MultiLine turns each kind of break into one \n. Pin
    /// takes only the digits 0 to 9, not those of other scripts. Number keeps the first minus and
    /// the first point, so -1-2.5.6e becomes -12.56.
    /// </summary>
    [Theory]
    [InlineData(InputContent.Standard, "Zoë\tran\r\n<b>5</b> km", "Zoëran<b>5</b> km")]
    [InlineData(InputContent.MultiLine, "one\r\ntwo\rthree", "one\ntwo\nthree")]
    [InlineData(InputContent.Email, " wren@trail.example\n", "wren@trail.example")]
    [InlineData(InputContent.Pin, "12a3٤4", "1234")]
    [InlineData(InputContent.Number, "-1-2.5.6e", "-12.56")]
    [InlineData(InputContent.Password, "pass word", "pass word")]
    public void Only_what_the_field_is_for_can_be_typed(InputContent content, string typed, string expected)
    {
        var editor = Edit("", content);
        editor.Insert(typed);
        Assert.Equal(expected, editor.Text);
    }

    [Fact]
    public void The_limit_counts_letters_as_a_player_does()
    {
        var editor = Edit("e\u0301", limit: 3); // one letter from two characters
        editor.Insert("👩‍🚀xyz");
        // The accented e, the astronaut and x make three, so y and z are dropped.
        Assert.Equal("e\u0301👩‍🚀x", editor.Text);
        editor.Step(forwards: false, word: false, select: true);
        // The selected x goes first, which makes room for y though the limit was reached.
        editor.Insert("y");
        Assert.Equal("e\u0301👩‍🚀y", editor.Text);
    }

    [Fact]
    public void Deleting_and_moving_never_splits_a_letter()
    {
        var editor = Edit("a👩‍🚀b");
        editor.Step(forwards: false, word: false, select: false);
        // One deletion takes all five characters of the astronaut.
        editor.Delete(forwards: false, word: false);
        Assert.Equal("ab", editor.Text);
        editor.Delete(forwards: true, word: false);
        Assert.Equal(("a", 1), (editor.Text, editor.Caret));
    }

    [Fact]
    public void Words_can_be_jumped_selected_and_deleted()
    {
        var editor = Edit("run, wren, run");
        editor.Step(forwards: false, word: true, select: false);
        Assert.Equal(11, editor.Caret);
        // From 11 back to 5, so the selection takes in the comma and space after the word.
        editor.Step(forwards: false, word: true, select: true);
        Assert.Equal("wren, ", editor.SelectedText);
        editor.Insert("all ");
        Assert.Equal("run, all run", editor.Text);
        editor.Delete(forwards: false, word: true);
        Assert.Equal("run, run", editor.Text);
    }

    [Fact]
    public void An_arrow_leaves_a_selection_at_its_end()
    {
        var editor = Edit("trail");
        editor.SelectAll();
        // The caret goes to the selection's start at 0, not one letter back from where it was.
        editor.Step(forwards: false, word: false, select: false);
        Assert.Equal((0, ""), (editor.Caret, editor.SelectedText));
    }
}
