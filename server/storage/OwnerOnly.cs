namespace Trailvex.Server;

/// <summary>Restricts the service's files to their owner. On Windows they inherit their folder's permissions.</summary>
internal static class OwnerOnly
{
    private const UnixFileMode ReadWrite = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    public static void Restrict(FileSystemInfo entry)
    {
        var mode = entry is DirectoryInfo ? ReadWrite | UnixFileMode.UserExecute : ReadWrite;
        if (!OperatingSystem.IsWindows() && entry.UnixFileMode != mode)
            entry.UnixFileMode = mode;
    }

    /// <summary>Creates the data folder and restricts what the service keeps in it. A folder that also holds other things keeps its own rights.</summary>
    public static void PrepareDataFolder(string path)
    {
        var folder = Directory.CreateDirectory(path);
        var entries = folder.GetFileSystemInfos();
        var own = Array.FindAll(entries, entry => entry.Name == Mailer.FolderName || entry.Name.StartsWith("service.", StringComparison.Ordinal));
        if (own.Length == entries.Length)
            Restrict(folder);
        Array.ForEach(own, Restrict);
    }
}
