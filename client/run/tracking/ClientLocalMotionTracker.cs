namespace Trailvex.Client.Run;

/// <summary>Tracks a run on the client, using the paces in the run's variables.</summary>
public class ClientLocalMotionTracker : DefaultMotionTracker
{
    [Authored] private FloatReference NormalPaceGraphVar = null!;
    [Authored] private FloatReference FastPaceGraphVar = null!;
    [Authored] private FloatReference SlowPaceGraphVar = null!;

    public override PaceValue SlowSpeed => PaceValue.FromMinutesPerKilometer(SlowPaceGraphVar.Value);
    public override PaceValue NormalSpeed => PaceValue.FromMinutesPerKilometer(NormalPaceGraphVar.Value);
    public override PaceValue FastSpeed => PaceValue.FromMinutesPerKilometer(FastPaceGraphVar.Value);
}
