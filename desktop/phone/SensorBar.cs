using System.Globalization;
using System.Numerics;
using SkiaSharp;
using Trailvex.Engine;

namespace Trailvex.Desktop;

/// <summary>
/// The strip beside the phone that stands in for a body and a road: how fast the player runs, and what the phone can
/// sense. The game's page of the phone's settings opens here too.
/// </summary>
sealed class SensorBar
{
    public const float Width = 84;

    private const float Margin = 8, TrackTop = 150, TrackBottom = 640, TopSpeed = 20, SpeedStep = 0.5f;

    private static readonly SKColor night = new(0x0B, 0x24, 0x29), pine = new(0x1F, 0x55, 0x5A), paper = new(0xFF, 0xF6, 0xE5),
        mist = new(0xBC, 0xD3, 0xCF), sun = new(0xFF, 0xC4, 0x2E), teal = new(0x0B, 0x7A, 0x6E), ink = new(0x12, 0x29, 0x2D);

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

    public SensorBar(SimulatedPhone phone, string fontFile)
    {
        this.phone = phone;
        typeface = SKTypeface.FromFile(fontFile) ?? throw new FileNotFoundException("The font of the sensor bar is missing.", fontFile);
        sensors =
        [
            new("Stop", 690, () => phone.Speed == 0, () => phone.Speed = 0),
            new("GPS", 790, () => phone.LocationEnabled, SwitchLocation),
            new("Steps", 860, () => phone.MotionEnabled, () => phone.MotionEnabled = !phone.MotionEnabled),
            new("Signal", 930, () => phone.Network != Reachability.None,
                () => phone.Network = phone.Network == Reachability.None ? Reachability.Carrier : Reachability.None),
            new("Battery", 1000, () => phone.BatteryLevel > 0.2f, () => phone.BatteryLevel = phone.BatteryLevel > 0.2f ? 0.1f : 1),
        ];
        settings = permissions.Select((permission, i) => new Key(permission.Word, 150 + 70 * i,
            () => phone.Permissions.GetValueOrDefault(permission.Name),
            () => phone.Grant(permission.Name, !phone.Permissions.GetValueOrDefault(permission.Name)))).ToList();
        settings.Add(new("Done", 150 + 70 * permissions.Length + 30, () => true, CloseSettings));
        phone.SettingsOpened += OpenSettings;
        phone.PermissionChanged += _ => Change();
    }

    /// <summary>Raised when the bar must be painted anew.</summary>
    public event Action? Changed;

    /// <summary>Raised when the settings page takes the focus from the game, and when it gives it back.</summary>
    public event Action<bool>? GameFocusChanged;

    private List<Key> Keys => showsSettings ? settings : sensors;

    public bool TakeChange()
    {
        var changed = isChanged;
        isChanged = false;
        return changed;
    }

    /// <summary>Whether the event was meant for the bar and not for the game.</summary>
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
        if (Keys.Find(key => point.Y >= key.Top && point.Y < key.Top + Key.Height) is { } pressed)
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

    /// <summary>On a phone the switch lies outside the game too, which looks again when the player comes back.</summary>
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

    public void Draw(SKCanvas canvas, float height)
    {
        Fill(canvas, new SKRect(0, 0, Width, height), 0, night);
        if (showsSettings)
        {
            Write(canvas, "Settings", 15, 60, mist);
            Write(canvas, "Trailvex", 17, 84, paper);
        }
        else
        {
            Write(canvas, "You run", 15, 44, mist);
            Write(canvas, phone.Speed.ToString("0.0", CultureInfo.InvariantCulture), 32, 84, paper);
            Write(canvas, "km/h", 15, 108, mist);
            DrawTrack(canvas);
        }

        foreach (var key in Keys)
        {
            var on = key.IsOn();
            Fill(canvas, new SKRect(Margin, key.Top, Width - Margin, key.Top + Key.Height), 14, on ? teal : pine);
            Write(canvas, key.Word, 15, key.Top + Key.Height / 2 + 5, on ? paper : mist);
        }
    }

    private void DrawTrack(SKCanvas canvas)
    {
        const float left = Width / 2 - 8, right = Width / 2 + 8;
        var knob = TrackBottom - phone.Speed / TopSpeed * (TrackBottom - TrackTop);
        Fill(canvas, new SKRect(left, TrackTop, right, TrackBottom), 8, pine);
        Fill(canvas, new SKRect(left, knob, right, TrackBottom), 8, sun);
        Fill(canvas, new SKRect(Width / 2 - 24, knob - 24, Width / 2 + 24, knob + 24), 24, sun);
        Fill(canvas, new SKRect(Width / 2 - 10, knob - 2, Width / 2 + 10, knob + 2), 2, ink);
    }

    private static void Fill(SKCanvas canvas, SKRect rect, float radius, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawRoundRect(rect, radius, radius, paint);
    }

    private void Write(SKCanvas canvas, string text, float size, float baseline, SKColor color)
    {
        using var font = new SKFont(typeface, size) { Subpixel = true, Hinting = SKFontHinting.None };
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawText(text, Width / 2, baseline, SKTextAlign.Center, font, paint);
    }

    /// <summary>A word that shows and switches something.</summary>
    private sealed record Key(string Word, float Top, Func<bool> IsOn, Action Press)
    {
        public const float Height = 60;
    }
}
