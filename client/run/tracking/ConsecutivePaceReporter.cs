namespace Trailvex.Client.Run;

/// <summary>Changes the pace only after enough consecutive speeds outside the current one.</summary>
public class ConsecutivePaceReporter : BaseReporter
{
    private int uniquePaceChanges;
    private RunPace currentPhase;

    public ConsecutivePaceReporter(
        FloatReference currentPaceKilometers, FloatReference normalPace, FloatReference fastPace, FloatReference slowPace, int changeThreshold)
        : base(currentPaceKilometers, normalPace, fastPace, slowPace)
    {
        PaceChangeThreshold = changeThreshold;
        currentPhase = startingPhase;
    }

    public int PaceChangeThreshold { get; set; }

    /// <summary>A change doesn't reset the count: until a speed matches the new pace, the next mismatch changes it again.</summary>
    public override RunPace Report(PaceValue speed)
    {
        var phase = GetInstantPhase(speed);
        Explain($"Pace Updated to - {phase}");
        if (phase == currentPhase)
        {
            uniquePaceChanges = 0;
            Explain($"Since last pace phases were the same ({phase}), resetting to 0");
        }
        else
        {
            uniquePaceChanges++;
            Explain($"Since last pace was {currentPhase} increasing our 'pace change amount' to {uniquePaceChanges}");
        }

        if (uniquePaceChanges < PaceChangeThreshold)
            return currentPhase;
        Explain($"Pace phase changes meet the threshold ({PaceChangeThreshold})! New phase changed from ({currentPhase}) -> ({phase})");
        return currentPhase = phase;
    }
}
