/*
 * Gathers logs and device details for support. The zipping methods list the current log folder and
 * the numbered earlier ones, copy them into a staging folder in the cache, compress that and pass
 * the archive to a mail or the share sheet; the loose ones give folder paths straight to the mail.
 * While enabled, the object offers three of these as console actions. Staging folder and archive
 * are named after tempName and replaced on each run, so two runs with the same name must not
 * overlap.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Trailvex.Client.Host;

namespace Trailvex.Client.Utility;

/// <summary>Sends the log files to player support.</summary>
public class LoggingController : GameController<LoggingController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LoggingController));

    [Authored] private string shareEmail = "";
    [Authored] private string shareSubject = "";
    [Authored] private string shareText = "";
    [Authored] private string defaultFailedMessage = "";

    /// <summary>The account, version and device details for a support mail.</summary>
    public string GenerateDeviceInfo(string? failedMessage = null)
    {
        var text = new StringBuilder().AppendLine("Device Information:");
        try
        {
            var bootstrapper = BootstrapperController.Instance;
            var account = OskelPlayerPrefs.LastPlayerTitleID;
            text.AppendLine($"Account ID: {(account.Length == 0 ? "None" : account)}");
            text.AppendLine($"Server: {(bootstrapper.IsUsingProd ? "PROD" : "DEV")}");
            text.AppendLine($"Game Version: {Device.App.Version}-{bootstrapper.GitInfo?.ShortenHash}");
            text.AppendLine($"Login: {OskelPlayerPrefs.HasEverLoggedIn} - {Time.Now:MM/dd/yyyy HH:mm:ss}");
            // Twelve hex digits, from the first six bytes of the hash.
            text.AppendLine($"Device ID: {HashOf(Device.Phone.Id)}");
            text.AppendLine($"Device OS: {Device.Phone.Os} ");
            text.AppendLine($"Device Model: {Device.Phone.Model}");
        }
        catch (Exception e)
        {
            // Lines appended before the exception stay in the text, so the report is cut short and
            // not lost.
            text.AppendLine(string.IsNullOrEmpty(failedMessage) ? defaultFailedMessage : failedMessage);
            text.AppendLine("Exception:").AppendLine(e.Message).AppendLine(e.StackTrace);
        }

        return text.ToString();
    }

    /// <summary>Opens a mail with the logs of this launch and of the earlier ones.</summary>
    public void ShareAllZipped(string? bugReport = null) => ZipAndShare(AllLogFolders(), "logs", bugReport);

    public void ShareAllZippedViaShareSheet() => ZipAndShareViaShareSheet(AllLogFolders(), "logs");

    public void ShareCurrent() => ShareLooseFiles([MigrateLogFiles.LogsPath]);

    /// <summary>
    /// The number is joined to the path as text, giving a folder that ends in "Logs_prev_1".
    /// </summary>
    public void SharePrevious() => ShareLooseFiles([MigrateLogFiles.PreviousLogsPathBase + 1]);

    public void ShareLooseFiles(List<string> paths) => SupportMailHelper.ComposeMessage(shareEmail, shareSubject, shareText, paths!);

    /// <summary>
    /// The bug report goes on a line of its own below the authored text; null leaves that line
    /// empty.
    /// </summary>
    public void ZipAndShare(List<string> folders, string tempName, string? bugReport) =>
        SupportMailHelper.ComposeMessage(shareEmail, shareSubject, $"{shareText}\n{bugReport}", Zip(folders, tempName));

    public void ZipAndShareViaShareSheet(List<string> folders, string tempName) =>
        Device.Share.Sheet(new(shareSubject, shareText, Files: [Zip(folders, tempName)], EmailRecipient: shareEmail));

    /// <summary>Copies a folder, under its own name, to a place whose path ends in a slash.</summary>
    public static void CopyDirectory(string sourceDir, string destinationDir, bool recursive)
    {
        var source = new DirectoryInfo(sourceDir);
        if (!source.Exists)
            throw new DirectoryNotFoundException($"Source directory not found: {source.FullName}");

        // Plain joining, hence the slash: "cache/logs/" and "Logs" give "cache/logs/Logs", while
        // "cache/logs" would give "cache/logsLogs".
        var copy = Directory.CreateDirectory(destinationDir + source.Name).FullName;
        // CopyTo throws when the target file exists, so the destination must not hold an earlier
        // copy.
        foreach (var file in source.GetFiles())
            file.CopyTo(Path.Combine(copy, file.Name));
        // Without recursion the subfolders are left out. With it, each call adds the slash that
        // the next level's path needs.
        foreach (var folder in recursive ? source.GetDirectories() : [])
            CopyDirectory(folder.FullName, copy + "/", true);
    }

    protected override void OnEnable()
    {
        // Registered under this object, which is how OnDisable removes them together.
        Device.Console.AddAction(this, "Share all logs", ShareAllZippedViaShareSheet);
        Device.Console.AddAction(this, "Mail this launch's logs", ShareCurrent);
        Device.Console.AddAction(this, "Mail the last launch's logs", SharePrevious);
    }

    protected override void OnDisable() => Device.Console.RemoveActions(this);

    private static List<string> AllLogFolders()
    {
        log.Info("Sharing all logs");
        var folders = new List<string> { MigrateLogFiles.LogsPath };
        // Stops at the first missing number: with folders 1, 2 and 4, just 1 and 2 are added.
        for (var number = 1; Directory.Exists(MigrateLogFiles.PreviousLogsPathBase + number); number++)
            folders.Add(MigrateLogFiles.PreviousLogsPathBase + number);
        return folders;
    }

    private static string Zip(List<string> folders, string tempName)
    {
        var zip = $"{Device.App.CachePath}/{tempName}.zip";
        var staging = $"{Device.App.CachePath}/{tempName}/";
        // A missing file is no error for File.Delete, but a leftover archive would make
        // CreateFromDirectory throw.
        File.Delete(zip);
        // Directory.Delete does throw for a missing folder, hence the check. Leftover files would
        // make CopyDirectory fail.
        if (Directory.Exists(staging))
            Directory.Delete(staging, recursive: true);
        log.Info($"Compressing {folders.Count} folders into {zip}");
        // Each folder keeps its name inside the staging folder, so equally named log files of
        // different launches don't collide.
        foreach (var folder in folders)
            CopyDirectory(folder, staging, true);
        // The archive lies beside the staging folder, not in it, and so doesn't try to include
        // itself.
        ZipFile.CreateFromDirectory(staging, zip);
        return zip;
    }

    /// <summary>A hash identifies the device; the id itself is a login credential.</summary>
    private static string HashOf(string id) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(id)), 0, 6);
}
