namespace OskelShared.Package.Rules;

/// <summary>What a skill does, gathered from its conditions and triggers.</summary>
public class SkillMetadata : BaseJsonObject
{
    public Skill? Skill;
    public RunPace ActivationPace;
    public PlayerRole SkillType;
    public float? EffectAmount;
    public TimeSpan? EffectInterval;
    public TimeSpan? WarmupDuration;
    public TimeSpan? MaxDuration;
    public TimeSpan? CooldownDuration;
}
