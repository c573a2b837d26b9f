namespace Trailvex.Client.Run;

/// <summary>Converts the times of samples to the match server's clock. The server drops samples from its future and from before the run.</summary>
internal readonly struct ServerClockOffset(TimeSpan offset)
{
    private static readonly TimeSpan tolerance = TimeSpan.FromSeconds(2);

    /// <summary>Zero when the server's time lies between request and answer. A slow answer moves samples into the past, never into the future.</summary>
    public static ServerClockOffset Measure(DateTimeOffset asked, DateTimeOffset? serverTime, DateTimeOffset answered) =>
        serverTime is { } time && (time < asked - tolerance || time > answered + tolerance) ? new(time - answered) : default;

    public Coordinate Apply(Coordinate fix) =>
        fix.IsValid ? new(fix.Latitude, fix.Longitude, fix.DeviceSpeed, fix.Accuracy, fix.TimeAtUpdate + offset, fix.Provider, fix.IsMocked) : fix;

    public StepCount Apply(StepCount steps) => new(steps.Count, steps.Timestamp + offset);
}
