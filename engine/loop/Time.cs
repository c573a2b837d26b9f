namespace Trailvex.Engine;

/// <summary>The one clock of the game. Tests set it by hand.</summary>
public static class Time
{
    public static float Delta => throw new NotImplementedException();
    public static float UnscaledDelta => throw new NotImplementedException();
    public static float Scale { get; set; } = 1;
    public static int Frame => throw new NotImplementedException();
    public static double SinceStart => throw new NotImplementedException();
    public static DateTimeOffset UtcNow => throw new NotImplementedException();
    public static TimeZoneInfo Zone => throw new NotImplementedException();
    public static DateTimeOffset Now => throw new NotImplementedException();
}
