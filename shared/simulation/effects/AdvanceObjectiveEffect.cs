namespace OskelShared.Package.Simulation;

/// <summary>Waits, then starts an entry of the mission.</summary>
public class AdvanceObjectiveEffect : WorldEffect
{
    public IContentDefinitionObjectiveEntry? ObjectiveEntry;

    /// <summary>Added to the entry's own delay.</summary>
    public TimeSpan AdditionalTime;

    public override IEffectContext CreateNewContext() => new AdvanceObjectiveEffectContext(this);
}
