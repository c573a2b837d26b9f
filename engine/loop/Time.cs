namespace Trailvex.Engine;

/// <summary>The clock of the calling code's frame context: the game loop's or a server room's. Tests control it.</summary>
public static class Time
{
    /// <summary>Scaled seconds of this frame.</summary>
    public static float Delta => Clock.Delta;

    public static float UnscaledDelta => Clock.UnscaledDelta;

    /// <summary>1 is normal speed; 0 stops scaled waits and tweens.</summary>
    public static float Scale
    {
        get => Clock.Scale;
        set => Clock.Scale = value;
    }

    public static int Frame => Clock.Frame;

    /// <summary>Unscaled seconds since the program started.</summary>
    public static double SinceStart => Clock.Elapsed.TotalSeconds;

    public static DateTimeOffset UtcNow => Clock.UtcNow;

    /// <inheritdoc cref="FrameClock.SteadyUtcNow"/>
    public static DateTimeOffset SteadyUtcNow => Clock.SteadyUtcNow;

    public static TimeZoneInfo Zone => Clock.Zone;

    /// <summary><see cref="UtcNow"/> in <see cref="Zone"/>.</summary>
    public static DateTimeOffset Now => TimeZoneInfo.ConvertTime(UtcNow, Zone);

    internal static FrameClock OutsideFrames { get; set; } = new(TimeProvider.System);

    private static FrameClock Clock => FrameContext.Current?.Clock ?? GameLoop.Main?.Clock ?? OutsideFrames;
}
