namespace OskelShared.Package.Simulation;

/// <summary>Waits, then starts an entry of the mission.</summary>
public class AdvanceObjectiveEffect : WorldEffect
{
    public IContentDefinitionObjectiveEntry? ObjectiveEntry;

    /// <summary>On top of the entry's own wait.</summary>
    public TimeSpan AdditionalTime;

    public override IEffectContext CreateNewContext() => new AdvanceObjectiveEffectContext(this);
}
