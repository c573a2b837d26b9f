/*
 * Returns the phase that GetInstantPhase finds for a speed and keeps no state of its own between
 * calls, so a single outlying speed changes the result at once.
 */
namespace Trailvex.Client.Run;

/// <summary>Classifies each speed on its own, without smoothing.</summary>
public class InstantPaceReporter(FloatReference currentPaceKilometers, FloatReference normalPace, FloatReference fastPace, FloatReference slowPace)
    : BaseReporter(currentPaceKilometers, normalPace, fastPace, slowPace)
{
    public override RunPace Report(PaceValue speed)
    {
        var phase = GetInstantPhase(speed);
        Explain($"Pace changed and new phase is {phase}");
        return phase;
    }
}
