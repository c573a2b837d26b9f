namespace OskelShared.Package.Simulation;

/// <summary>A scripted bot of a locally simulated run.</summary>
public class LocalAdvancedRunBotSession(AdvancedBotPersonality personality, IBotRunReporter reporter) : AdvancedRunBotSession(personality)
{
    /// <summary>In kilometres.</summary>
    public const float TransmissionThreshold = 0.001f;

    public DistanceValue LastTransmittedDistance { get; private set; }

    public override void Update(TimeSpan elapsedTime)
    {
        base.Update(elapsedTime);
        if (RunDistance - LastTransmittedDistance.Kilometers >= TransmissionThreshold)
            Report();
    }

    protected override void OnRunPaceAndSpeedChanged(RunPaceValue oldPace, DoubleValue oldSpeed, RunPaceValue newPace, DoubleValue newSpeed)
    {
        base.OnRunPaceAndSpeedChanged(oldPace, oldSpeed, newPace, newSpeed);
        Report();
    }

    /// <summary>Reports the total distance, not an increment: the bot's own update already moves it.</summary>
    private void Report()
    {
        LastTransmittedDistance = new DistanceValue(RunDistance);
        reporter.UpdatePlayerPace(CurrentRunPace, TitleEntityId, RunDistance, overwriteTotalDistance: true);
    }
}
