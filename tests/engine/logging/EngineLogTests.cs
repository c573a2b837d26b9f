/*
 * Checks what listeners of the engine's log receive, whether an entry comes from log4net or from
 * EngineLog itself. The constructor subscribes Keep to the static MessageLogged event and Dispose
 * removes it, so entries holds what was logged during one test. The tests cover the mapping of
 * levels, listeners that misbehave, entries from other threads and a log file set up from a
 * configuration.
 */
using log4net;

namespace Trailvex.Engine.Tests;

public sealed class EngineLogTests : IDisposable
{
    private static readonly ILog log = LogManager.GetLogger(nameof(EngineLogTests));

    private readonly List<(LogKind Kind, string Text, string Trace)> entries = [];

    public EngineLogTests() => EngineLog.MessageLogged += Keep;

    public void Dispose() => EngineLog.MessageLogged -= Keep;

    private void Keep(string text, string trace, LogKind kind) => entries.Add((kind, text, trace));

    [Fact]
    public void Entries_of_all_loggers_arrive_with_their_kind_and_exception()
    {
        log.Info("ready");
        log.Warn("slow");
        log.Error("no answer");
        // Fatal arrives as an Error, and its exception is appended to the text on a second line,
        // while the stack trace part names the full type.
        log.Fatal("lost", new TimeoutException("after 5 s"));
        // The object passed along supplies the "Lamp 7: " prefix of the text.
        EngineLog.Exception(new FormatException("odd"), new Lamp { Name = "Lamp 7" });

        Assert.Equal([LogKind.Log, LogKind.Warning, LogKind.Error, LogKind.Error, LogKind.Exception], entries.Select(entry => entry.Kind));
        Assert.Equal(["ready", "slow", "no answer", "lost\nTimeoutException: after 5 s", "Lamp 7: FormatException: odd"], entries.Select(entry => entry.Text));
        Assert.Contains("System.TimeoutException", entries[3].Trace);
    }

    [Fact]
    public void A_listener_may_log_and_may_fail()
    {
        // Logs in both ways and then throws, so one entry tests re-entry as well as failure.
        void Chatter(string text, string trace, LogKind kind)
        {
            log.Error("I heard " + text);
            EngineLog.Write(LogKind.Error, "me too");
            throw new InvalidOperationException("enough");
        }
        // Keep is subscribed again behind Chatter, so it is reached only if the failure of the
        // listener before it is contained. It must hear "once" and none of what Chatter logs.
        EngineLog.MessageLogged -= Keep;
        EngineLog.MessageLogged += Chatter;
        EngineLog.MessageLogged += Keep;

        log.Warn("once");

        // The event is static, so a local listener has to be removed by hand or it would go on
        // hearing later tests.
        EngineLog.MessageLogged -= Chatter;
        Assert.Equal("once", Assert.Single(entries).Text);
    }

    [Fact]
    public void Entries_of_other_threads_are_told_on_the_main_thread()
    {
        using var host = new TestHost();
        var other = new Thread(() => log.Error("from afar"));
        other.Start();
        // Join makes sure the entry has been written, so its absence below means it is held back
        // until the next step.
        other.Join();
        Assert.DoesNotContain(entries, entry => entry.Text == "from afar");

        host.Step();

        Assert.Contains(entries, entry => entry.Text == "from afar");
    }

    [Fact]
    public void Log_files_lie_in_the_data_folder_and_can_be_read_while_they_are_open()
    {
        using var folder = new ContentFolder();
        folder.Add("log4net.config", """
            <log4net>
              <appender name="File" type="log4net.Appender.FileAppender">
                <file type="log4net.Util.PatternString" value="%property{DataPath}/Logs/game.log" />
                <layout type="log4net.Layout.PatternLayout" value="%level %logger %message%newline" />
              </appender>
              <root><level value="INFO" /><appender-ref ref="File" /></root>
            </log4net>
            """);
        try
        {
            LogSetup.Configure(Path.Combine(folder.Path, "log4net.config"), folder.Path);
            log.Debug("too quiet");
            log.Warn("written");
            EngineLog.Write(LogKind.Log, "by the engine");

            var file = Path.Combine(folder.Path, "Logs", "game.log");
            // The appender still has the file open for writing, so the reader must allow that with
            // FileShare.ReadWrite.
            using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            Assert.Equal("WARN EngineLogTests written\nINFO Engine by the engine\n", reader.ReadToEnd().ReplaceLineEndings("\n"));
            Assert.Equal(["written", "by the engine"], entries.Select(entry => entry.Text));
        }
        finally
        {
            // Closing also ends the INFO threshold of the configuration, which is why the Debug
            // entry below is heard while "too quiet" was not.
            LogSetup.Close();
        }
        log.Debug("heard again");
        Assert.Equal("heard again", entries[^1].Text);
    }
}
