namespace Trailvex.Client.Run;

/// <summary>Ends the live objective at once.</summary>
public class StopCurrentObjectiveEffect : WorldEffect
{
    public override IEffectContext CreateNewContext() => new StopCurrentObjectiveEffectContext(this);
}
