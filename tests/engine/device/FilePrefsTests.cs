/*
 * Checks that preferences written to a JSON file keep their values and kinds, are saved after a
 * delay or on disposal, and survive a damaged file. The tests write through one FilePrefs and read
 * through a second one on the same path, so the values must have passed through the file.
 */
namespace Trailvex.Engine.Tests;

public sealed class FilePrefsTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly string path;

    public FilePrefsTests() => path = Path.Combine(Device.App.DataPath, "own.json");

    public void Dispose() => host.Dispose();

    [Fact]
    public void Values_of_all_kinds_come_back_after_half_a_second()
    {
        using var prefs = new FilePrefs(path);
        prefs.Set("runs", int.MinValue);
        prefs.Set("pace", 5f);
        // Looks like a date and holds quotes and a letter outside ASCII, yet must come back as the
        // same text.
        prefs.Set("name", "2026-01-02T03:04:05Z \"ä\"");
        prefs.Set("gone", 1);
        prefs.Delete("gone");
        // A step lasts a quarter of a second, so the file may appear only after the second one.
        host.Step();
        Assert.False(File.Exists(path));
        host.Step();
        using var again = new FilePrefs(path);
        Assert.Equal(int.MinValue, again.GetInt("runs"));
        Assert.Equal(5f, again.GetFloat("pace"));
        // A whole number saved as a float is still no int, so the default is returned.
        Assert.Equal(7, again.GetInt("pace", 7));
        Assert.Equal("2026-01-02T03:04:05Z \"ä\"", again.GetString("name"));
        Assert.False(again.HasKey("gone"));
    }

    [Fact]
    public void The_end_of_the_program_saves_what_is_left()
    {
        // No step runs here; disposing alone has to write the file.
        using (var prefs = new FilePrefs(path))
            prefs.Set("a", 1);
        Assert.Equal(1, new FilePrefs(path).GetInt("a"));
    }

    /// <summary>
    /// An empty text, a cut-off object, a wrong outer kind, a number too large for 64 bits and a
    /// nested object: each makes the whole file unusable, and its text is kept under a new name.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{ \"a\": 1")]
    [InlineData("[1]")]
    [InlineData("{ \"a\": 99999999999999999999 }")]
    [InlineData("{ \"a\": { } }")]
    public void A_damaged_file_is_set_aside(string text)
    {
        File.WriteAllText(path, text);
        using var prefs = new FilePrefs(path);
        Assert.False(prefs.HasKey("a"));
        Assert.Equal(text, File.ReadAllText(path + ".damaged"));
    }

    [Fact]
    public void Other_kinds_are_refused_by_name()
    {
        using var prefs = new FilePrefs(path);
        Assert.Contains("flag", Assert.Throws<ArgumentException>(() => prefs.Set("flag", true)).Message);
    }
}
