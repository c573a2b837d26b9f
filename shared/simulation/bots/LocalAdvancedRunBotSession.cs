namespace OskelShared.Package.Simulation;

/// <summary>A scripted bot of a run that is simulated where it is played.</summary>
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

    /// <summary>The bot's own update is what moves it: the report tells how far it is, and adds nothing.</summary>
    private void Report()
    {
        LastTransmittedDistance = new DistanceValue(RunDistance);
        reporter.UpdatePlayerPace(CurrentRunPace, TitleEntityId, RunDistance, overwriteTotalDistance: true);
    }
}
