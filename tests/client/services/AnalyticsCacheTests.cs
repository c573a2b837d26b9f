/*
 * Checks the file that keeps unsent analytics events per player: when it is written, how it is
 * read back, and what a damaged one does. The tests queue events through an AnalyticsStage, then
 * lose the focus or dispose the controller to get a file, or write one by hand. A further LogIn
 * makes the controller read the file, and a push shows in stage.Arrived what was restored.
 */
using System.Text;
using Trailvex.Client.Services;

namespace Trailvex.Client.Tests;

public sealed class AnalyticsCacheTests : IDisposable
{
    private readonly AnalyticsStage stage = new();

    private static string CacheFile => ClientAnalyticsController.FilepathForUser;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Losing_the_focus_writes_the_waiting_events()
    {
        stage.Queue("one");

        stage.Host.SetFocus(false);
        stage.Host.Step();

        Assert.Equal("analytics_ada.kvg", Path.GetFileName(CacheFile));
        // The file is Base64 over UTF-8 JSON. Each payload is itself JSON held in a string, hence
        // the escaped quotes in the expected text.
        var json = Encoding.UTF8.GetString(Convert.FromBase64String(File.ReadAllText(CacheFile)));
        Assert.StartsWith("""{"samples":[{"EventName":"one","EventPayloadJSON":"{\"ClientApplicationVersion\":""", json);
        Assert.Contains("\"Timestamp\":", json);
    }

    [Fact]
    public void Restored_events_go_first_and_only_once()
    {
        // The limits are tested to the second: a timestamp equal to now is kept, while now + 1, -1
        // and the null entry are dropped. The blank payload of "kept" has to go out as "{}".
        var now = Time.UtcNow.ToUnixTimeSeconds();
        Write($$"""
            {"samples":[{"EventName":"before","Timestamp":-1},null,{"EventName":"kept","EventPayloadJSON":" ","Timestamp":{{now}}},
            {"EventName":"future","Timestamp":{{now + 1}}}]}
            """);
        stage.Queue("queued");

        stage.LogIn("ada");
        stage.Analytics.Flush();

        Assert.Equal(["kept", "queued"], stage.Arrived);
        Assert.Equal("{}", stage.Attempts.Single().Batch[0].PayloadJSON);
        Assert.False(File.Exists(CacheFile));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Events_of_an_outage_arrive_once_after_a_restart(bool isPushRunning)
    {
        stage.Refusal = new();
        // Two events share a name and both must arrive, so duplicates cannot be weeded out by
        // name. With a push running, these two are on their way while "last" still waits, and the
        // order must survive that too.
        stage.Queue("same", "same");
        if (isPushRunning)
            stage.Analytics.Flush();
        stage.Queue("last");
        stage.Host.Run(stage.Analytics.Dispose());

        stage.Refusal = null;
        stage.Host.Run(stage.Analytics.LoadAndListenToStacks(new()));
        stage.LogIn("ada");
        stage.Play(60);

        Assert.Equal(["same", "same", "last"], stage.Arrived);
        Assert.False(File.Exists(CacheFile));
    }

    [Theory]
    [InlineData("not Base64!", false)]
    [InlineData("", false)]
    [InlineData("null", true)]
    [InlineData("""{"samples":null}""", true)]
    [InlineData("""{"samples":[{""", true)]
    public void A_damaged_file_costs_a_warning(string content, bool encode)
    {
        // Unencoded content is written as it stands; encoded content is valid Base64, so reading
        // gets as far as the JSON inside.
        if (encode)
            Write(content);
        else
            File.WriteAllText(CacheFile, content);
        stage.Queue("queued");

        stage.LogIn("ada");
        stage.Analytics.Flush();

        Assert.Contains("could not be loaded", Assert.Single(stage.Log.Entries, entry => entry.Kind != LogKind.Log).Text);
        Assert.Equal(["queued"], stage.Arrived);
    }

    [Fact]
    public void An_id_with_path_characters_names_no_file()
    {
        // With this folder in place, "analytics_x/../escaped" would resolve to a file in the data
        // folder. Without it, a write could fail for want of the folder and the test would prove
        // nothing.
        Directory.CreateDirectory(Path.Combine(Device.App.DataPath, "analytics_x"));
        stage.LogIn("x/../escaped");
        stage.Queue("one");

        stage.Analytics.ApplicationFocusChanged(false);

        Assert.Empty(Directory.GetFiles(Device.App.DataPath, "*.kvg", SearchOption.AllDirectories));
    }

    private static void Write(string json) => File.WriteAllText(CacheFile, Convert.ToBase64String(Encoding.UTF8.GetBytes(json)));
}
