namespace Trailvex.Engine;

/// <summary>The sensors and switches of the phone that a desktop computer lacks: the sensor bar sets them, and so do tests.</summary>
public sealed class SimulatedPhone
{
    private readonly Dictionary<string, bool> answers = [];

    public SimulatedPhone()
    {
        Location = new(this);
        Steps = new(this);
    }

    /// <summary>The simulated running speed, in km/h.</summary>
    public float Speed
    {
        get;
        set => field = float.IsFinite(value) ? Math.Clamp(value, 0, 45) : throw new ArgumentOutOfRangeException(nameof(value), value, "That is no speed.");
    }

    /// <summary>Whether the phone has what push messages and analytics need.</summary>
    public DependencyStatus Dependencies { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float BatteryLevel { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>Whether the phone's location services are on.</summary>
    public bool LocationEnabled { get; set; } = true;

    /// <summary>Whether the phone has a working step counter.</summary>
    public bool MotionEnabled { get; set; } = true;

    public Reachability Network { get; set; } = Reachability.Carrier;

    /// <summary>Whether the player is asked for a permission; otherwise whatever has not been refused is granted.</summary>
    public bool AsksPlayer { get; set; }

    /// <summary>Raised when the game makes the phone vibrate.</summary>
    public event Action<Vibration>? Vibrated;

    /// <summary>Raised when the game opens its page in the phone's settings.</summary>
    public event Action? SettingsOpened;

    /// <summary>Raised when a permission was granted or refused, with its name.</summary>
    public event Action<string>? PermissionChanged;

    /// <summary>Permissions that the player has granted or refused so far.</summary>
    public IReadOnlyDictionary<string, bool> Permissions => answers;

    /// <summary>The total simulated distance in metres.</summary>
    internal double Distance { get; private set; }

    internal LocationSensor Location { get; }
    internal StepSensor Steps { get; }

    /// <summary>Grants or refuses a permission, as the player can at any time in the phone's settings.</summary>
    public void Grant(string permission, bool granted)
    {
        ArgumentException.ThrowIfNullOrEmpty(permission);
        if (answers.TryGetValue(permission, out var before) && before == granted)
            return;
        answers[permission] = granted;
        PermissionChanged?.Invoke(permission);
    }

    internal void Vibrate(Vibration kind) => Vibrated?.Invoke(kind);
    internal void OpenSettings() => SettingsOpened?.Invoke();

    /// <summary>Adds the distance run in this frame.</summary>
    internal void Advance(float seconds)
    {
        var meters = Speed / 3.6 * seconds;
        Distance += meters;
        Location.Advance(seconds);
        Steps.Advance(meters);
    }
}
