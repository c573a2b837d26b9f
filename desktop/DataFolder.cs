namespace Trailvex.Desktop;

/// <summary>A player's folder. One game at a time uses it: a second one would overwrite what the first keeps in memory.</summary>
static class DataFolder
{
    /// <summary>Locks the folder until the result is disposed. Null when another game uses it, and the player doesn't want to wait for its end.</summary>
    /// <exception cref="IOException">The folder can't be written.</exception>
    /// <exception cref="UnauthorizedAccessException">The folder can't be written.</exception>
    public static FileStream? Lock(string folder)
    {
        Directory.CreateDirectory(folder);
        while (true)
        {
            try
            {
                return new FileStream(Path.Combine(folder, "game.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException error) when (IsLocked(error))
            {
                if (!StartNotice.Show("Trailvex is already open. Close its other window, then try again.", canRetry: true))
                    return null;
            }
        }
    }

    /// <summary>Tests for ERROR_SHARING_VIOLATION on Windows, and EWOULDBLOCK on Linux and macOS.</summary>
    private static bool IsLocked(IOException error) => error.HResult is unchecked((int)0x80070020) or 11 or 35;
}
