namespace Trailvex.Engine;

/// <summary>The game's permissions. The player's answers are stored and can be changed in the phone's settings.</summary>
internal sealed class PhonePermissions : IPermissions, IDisposable
{
    public const string Notifications = "android.permission.POST_NOTIFICATIONS";

    private readonly SimulatedPhone phone;
    private readonly PhoneScreen screen;
    private readonly FilePrefs memory;
    private readonly Dictionary<string, FrameTask<bool>> open = [];

    public PhonePermissions(SimulatedPhone phone, PhoneScreen screen, FilePrefs memory)
    {
        (this.phone, this.screen, this.memory) = (phone, screen, memory);
        foreach (var name in memory.Keys)
            phone.Grant(name, memory.GetInt(name) == 1);
        phone.PermissionChanged += Remember;
    }

    public bool Has(string name) => phone.Permissions.GetValueOrDefault(name);

    public FrameTask<bool> Request(string name)
    {
        World.RequireMainThread();
        if (Has(name))
            return FrameTask<bool>.FromResult(true);
        if (!phone.AsksPlayer)
        {
            if (!phone.Permissions.ContainsKey(name))
                phone.Grant(name, true);
            return FrameTask<bool>.FromResult(Has(name));
        }
        // The game asks for notifications at every start. Once refused, they can only be allowed in the phone's settings.
        if (name == Notifications && phone.Permissions.ContainsKey(name))
            return FrameTask<bool>.FromResult(false);
        // Concurrent requests for one permission share one dialog.
        return open.TryGetValue(name, out var asked) && !asked.IsCompleted ? asked : open[name] = Ask(name);
    }

    public void OpenAppSettings()
    {
        World.RequireMainThread();
        phone.OpenSettings();
    }

    public void Dispose()
    {
        phone.PermissionChanged -= Remember;
        memory.Dispose();
    }

    private void Remember(string name) => memory.Set(name, Has(name) ? 1 : 0);

    /// <summary>Shows the system dialog. The game loses focus while it is open, and regains it afterwards.</summary>
    private async FrameTask<bool> Ask(string name)
    {
        GameLoop.TellFocus(false);
        phone.Grant(name, await screen.Ask("Permission", $"Allow this game to {Describe(name)}?", "Don't allow", "Allow") == 1);
        GameLoop.TellFocus(true);
        return Has(name);
    }

    private static string Describe(string name) => name switch
    {
        "android.permission.ACCESS_FINE_LOCATION" => "see where you are",
        "android.permission.ACTIVITY_RECOGNITION" => "count your steps",
        Notifications => "send you notifications",
        _ => $"use {name[(name.LastIndexOf('.') + 1)..].Replace('_', ' ').ToLowerInvariant()}",
    };
}
