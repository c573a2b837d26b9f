namespace Trailvex.Client.Host;

/// <summary>How far the server's clock is ahead of the phone's. A match server drops samples from its future and from before the run.</summary>
internal readonly struct ServerClockOffset(TimeSpan offset)
{
    private static readonly TimeSpan tolerance = TimeSpan.FromSeconds(2);

    /// <summary>
    /// This offset while it puts the server's time between request and answer, so that latency doesn't shift samples against each other.
    /// A new offset is too small by the answer's travel time: it never moves a sample into the future.
    /// </summary>
    public ServerClockOffset CorrectedBy(DateTimeOffset asked, DateTimeOffset serverTime, DateTimeOffset answered) =>
        serverTime >= asked + offset - tolerance && serverTime <= answered + offset + tolerance ? this : new(serverTime - answered);

    public Coordinate Apply(Coordinate fix) =>
        fix.IsValid ? new(fix.Latitude, fix.Longitude, fix.DeviceSpeed, fix.Accuracy, fix.TimeAtUpdate + offset, fix.Provider, fix.IsMocked) : fix;

    public StepCount Apply(StepCount steps) => new(steps.Count, steps.Timestamp + offset);
}
