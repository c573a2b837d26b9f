using System.ComponentModel;
using System.Diagnostics;
using System.Reflection;

namespace Trailvex.Engine;

/// <summary>The desktop implementation of <see cref="IApp"/>, without the features that need a window.</summary>
public class HostApp(string dataPath, string cachePath) : IApp
{
    private const int AndroidCode = 11;

    public string Version { get; } = Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "0.0.0";
    public string InstallerName => "desktop";
    public string DataPath { get; } = Path.TrimEndingDirectorySeparator(Directory.CreateDirectory(dataPath).FullName);
    public string CachePath { get; } = Directory.CreateDirectory(cachePath).FullName;

    /// <summary>The game runs as on an Android phone.</summary>
    public int PlatformCode => AndroidCode;

    public virtual bool NeverSleep { get; set; }
    public virtual bool FullScreen { get; set; }
    public bool RunInBackground { get; set; } = true;

    public event Action<bool>? FocusChanged;

    /// <summary>Quits after the current frame.</summary>
    public void Quit() => GameLoop.Main?.RequestQuit();

    public void OpenUrl(string url)
    {
        World.RequireMainThread();
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https" or "mailto"))
            throw new ArgumentException($"Only http, https and mailto addresses can be opened, not {url}.", nameof(url));
        Open(address.AbsoluteUri);
    }

    /// <summary>Shows a folder in the computer's own file manager.</summary>
    internal void OpenFolder(string path) => Open(Path.GetFullPath(path));

    internal void TellFocus(bool focused)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(FocusChanged))
            Callback.Run(() => listener(focused));
    }

    /// <summary>Opens a validated URL or folder with the operating system. False when no application handles it.</summary>
    protected virtual bool TryOpen(string address)
    {
        try
        {
            Process.Start(new ProcessStartInfo(address) { UseShellExecute = true })?.Dispose();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    private void Open(string address)
    {
        if (TryOpen(address))
            return;
        EngineLog.Write(LogKind.Warning, $"Nothing on this computer opens {address}.");
        Device.Screen.ShowToast("Nothing on this computer can open that.");
    }
}
