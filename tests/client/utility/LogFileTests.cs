/*
 * Checks what happens to log files on disk, what a shared report and the device information
 * contain, and how the log4net layout writes entries. The file tests write logs below
 * Device.App.DataPath, run the migration or the sharing, and compare the files or zip entries that
 * result. Each test gets its own TestHost, which also records the addresses opened.
 */
using System.IO.Compression;
using log4net.Core;
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class LogFileTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The data path is tried with and without a slash at its end, and both must lead to the same
    /// folders.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("/")]
    public void Each_launch_moves_the_logs_of_the_earlier_ones_on(string folderEnd)
    {
        Device.App = new HostApp(Device.App.DataPath + folderEnd, Device.App.CachePath);
        Write("Logs/now.log", "Logs_prev_1/one.log", "Logs_prev_4/four.log", "Logs_prev_x/stray.log");

        MigrateLogFiles.MigratePreviousLogsToNewFolders();

        // Logs becomes Logs_prev_1 and Logs_prev_1 becomes Logs_prev_2, while four.log is gone. A
        // folder whose suffix is no number stays as it is.
        Assert.Equal(["Logs_prev_1/now.log", "Logs_prev_2/one.log", "Logs_prev_x/stray.log"], Files(Device.App.DataPath));
        // No log was written since the first run, and a second run must not lose any of the three
        // files.
        MigrateLogFiles.MigratePreviousLogsToNewFolders();
        Assert.Equal(3, Files(Device.App.DataPath).Length);
    }

    [Fact]
    public void A_report_carries_the_logs_up_to_the_first_gap()
    {
        // Logs_prev_2 is missing, so three.log lies beyond the gap and stays out of the zip.
        Write("Logs/now.log", "Logs_prev_1/one.log", "Logs_prev_3/three.log");
        var logging = Assets.Read<LoggingController>(
            """{ "$type": "LoggingController", "shareEmail": "help@example.com", "shareSubject": "Logs ", "shareText": "Hello" }""");

        logging.ShareAllZipped("It broke.");

        using var zip = ZipFile.OpenRead(Assert.Single(Directory.GetFiles(Device.App.CachePath, "*.zip")));
        Assert.Equal(["Logs/now.log", "Logs_prev_1/one.log"], zip.Entries.Select(entry => entry.FullName).Order());
        // The space that ends shareSubject becomes %20, and a line feed, %0A, joins shareText to
        // the message.
        Assert.Matches("^mailto:help@example.com\\?subject=Logs%20QZ[0-9]{16}&body=Hello%0AIt%20broke\\.$", host.Opened[^1]);
    }

    [Fact]
    public void The_device_information_omits_the_device_id()
    {
        host.Run(GameMaster.Instance.Take([new BootstrapperController { ProdPlayFabSharedSettings = new() { TitleId = "TRAILVEX" } }]));
        OskelPlayerPrefs.LastPlayerTitleID = "7D21";

        var text = new LoggingController().GenerateDeviceInfo();

        Assert.StartsWith("Device Information:", text);
        Assert.Contains("Account ID: 7D21", text);
        Assert.Contains("Server: DEV", text);
        Assert.DoesNotContain(Device.Phone.Id, text);
    }

    [Fact]
    public void Entries_are_written_without_markup_and_with_their_exception()
    {
        var layout = new KelvadiPatternLayout { ConversionPattern = "%strippedMessage%newLineWithException" };
        // log4net parses ConversionPattern here, so the pattern must be set before.
        layout.ActivateOptions();
        var writer = new StringWriter();

        layout.Format(writer, Entry("A <b>bold</b> word", null));
        layout.Format(writer, Entry("Then", new IOException("no disk")));

        Assert.Equal($"A bold word{Environment.NewLine}Then{Environment.NewLine}System.IO.IOException: no disk{Environment.NewLine}", writer.ToString());
        // False tells log4net that the layout writes the exception itself; with true an appender
        // would print it a second time.
        Assert.False(layout.IgnoresException);
    }

    private static LoggingEvent Entry(string text, Exception? error) => new(typeof(LogFileTests), null, "Test", Level.Info, text, error);

    private static void Write(params string[] files)
    {
        foreach (var file in files)
        {
            var path = Path.Combine(Device.App.DataPath, file);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, file);
        }
    }

    /// <summary>
    /// Relative paths with forward slashes in ordinal order make the result the same on every
    /// platform.
    /// </summary>
    private static string[] Files(string folder) =>
        [
            .. Directory.GetFiles(folder, "*.log", SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))
                .Order(StringComparer.Ordinal),
        ];
}
