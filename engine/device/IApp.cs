namespace Trailvex.Engine;

/// <summary>The running program as the phone sees it.</summary>
public interface IApp
{
    string Version { get; }
    string InstallerName { get; }

    /// <summary>The folder for persistent files.</summary>
    string DataPath { get; }

    /// <summary>Folder for files that may be deleted at any time.</summary>
    string CachePath { get; }

    int PlatformCode { get; }
    bool NeverSleep { get; set; }
    bool FullScreen { get; set; }
    bool RunInBackground { get; set; }
    void Quit();

    /// <summary>Opens an http, https or mailto address outside the game; any other throws.</summary>
    void OpenUrl(string url);

    event Action<bool> FocusChanged;
}
