namespace Trailvex.Client.Utility;

/// <summary>Keeps the log files of the last launches, each launch in a folder of its own.</summary>
public static class MigrateLogFiles
{
    private const int MIGRATED_LOG_COUNT = 4;

    private static readonly ILog log = LogManager.GetLogger(nameof(MigrateLogFiles));

    public static string LogsPath => Device.App.DataPath + "/Logs";

    /// <summary>The folders of earlier launches add a number, 1 being the last one.</summary>
    public static string PreviousLogsPathBase => Device.App.DataPath + "/Logs_prev_";

    /// <summary>Has to run before the log files are opened.</summary>
    [BeforeFirstScene(0)]
    public static void MigratePreviousLogsToNewFolders()
    {
        if (!Directory.Exists(LogsPath))
            return;

        try
        {
            foreach (var (folder, number) in PreviousFolders().OrderByDescending(previous => previous.Number))
            {
                if (number >= MIGRATED_LOG_COUNT)
                    Directory.Delete(folder, recursive: true);
                else
                    Directory.Move(folder, PreviousLogsPathBase + (number + 1));
            }

            var last = Directory.CreateDirectory(PreviousLogsPathBase + 1);
            foreach (var file in Directory.GetFiles(LogsPath))
                File.Move(file, Path.Combine(last.FullName, Path.GetFileName(file)));
            Directory.Delete(LogsPath, recursive: true);
        }
        catch (Exception e)
        {
            log.Error("Failed to migrate logs to previous folder!", e);
        }
    }

    /// <summary>Folders without a number are not log folders and are skipped.</summary>
    private static IEnumerable<(string Folder, int Number)> PreviousFolders()
    {
        foreach (var folder in Directory.GetDirectories(Device.App.DataPath, "Logs_prev_*"))
        {
            if (int.TryParse(folder.AsSpan(PreviousLogsPathBase.Length), out var number))
                yield return (folder, number);
        }
    }
}
