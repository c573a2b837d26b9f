namespace Trailvex.Client.Run;

/// <summary>Names the pace that a speed is for the runner.</summary>
public interface IPaceReporter
{
    bool VerboseLogging { get; set; }
    RunPace Report(PaceValue speed);
}
