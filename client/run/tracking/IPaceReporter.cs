namespace Trailvex.Client.Run;

/// <summary>Classifies a speed as one of the runner's paces.</summary>
public interface IPaceReporter
{
    bool VerboseLogging { get; set; }
    RunPace Report(PaceValue speed);
}
