using System.Numerics;
using SkiaSharp;
using Trailvex.Engine;

namespace Trailvex.Desktop;

/// <summary>
/// The bar beside the phone's screen that sets the simulated sensors, such as the running speed. It also shows the game's page of the phone's
/// settings.
/// </summary>
sealed partial class SensorBar
{
    public const float Width = 84;

    private const float TrackTop = 150, TrackBottom = 640, TopSpeed = 20, SpeedStep = 0.5f;

    private static readonly (string Name, string Word)[] permissions =
    [
        ("android.permission.ACCESS_FINE_LOCATION", "Location"),
        ("android.permission.ACTIVITY_RECOGNITION", "Steps"),
        ("android.permission.POST_NOTIFICATIONS", "Notices"),
    ];

    private readonly SimulatedPhone phone;
    private readonly SKTypeface typeface;
    private readonly List<Key> sensors;
    private readonly List<Key> settings;
    private bool showsSettings, draggingSpeed, isChanged = true;
    private RunnerStatus runner;

    public SensorBar(SimulatedPhone phone, string fontFile)
    {
        this.phone = phone;
        typeface = SKTypeface.FromFile(fontFile) ?? throw new FileNotFoundException("The font of the sensor bar is missing.", fontFile);
        sensors =
        [
            new("Stop", 690, () => phone.Speed == 0, () => phone.Speed = 0),
            new Switch("GPS", "located", "off", 812, () => phone.LocationEnabled, SwitchLocation),
            new Switch("Steps", "counted", "off", 900, () => phone.MotionEnabled, () => phone.MotionEnabled = !phone.MotionEnabled),
            new Switch("Signal", "online", "offline", 988, () => phone.Network != Reachability.None,
                () => phone.Network = phone.Network == Reachability.None ? Reachability.Carrier : Reachability.None),
        ];
        settings = permissions.Select((permission, i) => new Key(permission.Word, 150 + 70 * i,
            () => phone.Permissions.GetValueOrDefault(permission.Name),
            () => phone.Grant(permission.Name, !phone.Permissions.GetValueOrDefault(permission.Name)))).ToList();
        settings.Add(new("Done", 150 + 70 * permissions.Length + 30, () => true, CloseSettings));
        phone.SettingsOpened += OpenSettings;
        phone.PermissionChanged += _ => Change();
    }

    /// <summary>Raised when the bar needs repainting.</summary>
    public event Action? Changed;

    /// <summary>Raised when the settings page takes the focus from the game, and when it gives it back.</summary>
    public event Action<bool>? GameFocusChanged;

    private List<Key> Keys => showsSettings ? settings : sensors;

    /// <summary>Whether the bar needs repainting; resets the flag.</summary>
    public bool TakeChange()
    {
        var now = RunnerStatus.Current;
        var changed = isChanged || now != runner;
        (isChanged, runner) = (false, now);
        return changed;
    }

    /// <summary>Handles an input event. True when the bar consumed it, so that the game doesn't receive it.</summary>
    public bool Take(in InputEvent e, Vector2 point, bool editingText)
    {
        switch (e.Kind)
        {
            case InputKind.KeyDown when e.Key is KeyCode.Up or KeyCode.Down && !editingText:
                SetSpeed(phone.Speed + (e.Key == KeyCode.Up ? SpeedStep : -SpeedStep));
                return true;
            case InputKind.PointerDown when point.X >= 0:
                Press(point);
                return true;
            case InputKind.PointerMove when draggingSpeed:
                SetSpeed(SpeedAt(point.Y));
                return true;
            case InputKind.PointerUp when draggingSpeed:
                draggingSpeed = false;
                return true;
            case InputKind.Wheel when point.X >= 0:
                SetSpeed(phone.Speed + SpeedStep * MathF.Sign(e.Notches.Y));
                return true;
            default:
                return false;
        }
    }

    private void Press(Vector2 point)
    {
        if (Keys.Find(key => point.Y >= key.Top && point.Y < key.Top + key.Height) is { } pressed)
        {
            pressed.Press();
            Change();
        }
        else if (!showsSettings && point.Y is > TrackTop - 24 and < TrackBottom + 24)
        {
            draggingSpeed = true;
            SetSpeed(SpeedAt(point.Y));
        }
    }

    private static float SpeedAt(float y) =>
        MathF.Round((TrackBottom - y) / (TrackBottom - TrackTop) * TopSpeed / SpeedStep) * SpeedStep;

    private void SetSpeed(float speed)
    {
        phone.Speed = Math.Clamp(speed, 0, TopSpeed);
        Change();
    }

    /// <summary>Toggles location services. The game loses and regains focus, as on a phone, so that it checks them again.</summary>
    private void SwitchLocation()
    {
        phone.LocationEnabled = !phone.LocationEnabled;
        GameFocusChanged?.Invoke(true);
    }

    private void OpenSettings()
    {
        if (showsSettings)
            return;
        showsSettings = true;
        Change();
        GameFocusChanged?.Invoke(false);
    }

    private void CloseSettings()
    {
        showsSettings = false;
        GameFocusChanged?.Invoke(true);
    }

    private void Change()
    {
        isChanged = true;
        Changed?.Invoke();
    }

    /// <summary>A button of the bar.</summary>
    private record Key(string Word, float Top, Func<bool> IsOn, Action Press)
    {
        public virtual float Height => 60;
    }

    /// <summary>A key that is drawn as a switch, with a word for each of its two states.</summary>
    private sealed record Switch(string Word, string WhenOn, string WhenOff, float Top, Func<bool> IsOn, Action Press) : Key(Word, Top, IsOn, Press)
    {
        public override float Height => 80;
    }
}
