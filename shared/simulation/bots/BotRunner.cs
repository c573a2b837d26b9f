/*
 * Gives a bot the player and runner side of a character. Derived classes supply the pace and the
 * personality, from which the level is read, while the starting health comes from the equipped
 * gear.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A bot character that counts as a player in the battle.</summary>
public abstract class BotRunner : CharacterContext, IPlayerContext, IRunner
{
    [JsonIgnore] public IEternalPlayerContext? EternalPlayerContext => null;
    public string TitleEntityId { get; set; } = "";
    public abstract RunPace CurrentRunPace { get; set; }
    /// <summary>
    /// Derived sessions, AI contexts or reporters' receivers add to this, and RunDistance only
    /// reads it.
    /// </summary>
    [JsonIgnore] public IThreadSafe<float> ThreadSafeRunDistance { get; } = new ThreadSafeFloat();
    public float BaselinePace { get; set; }
    public float RunDistance => ThreadSafeRunDistance.Value;

    public override float StartingHealth => HealthOfFirstGear;

    /// <summary>
    /// Never below 1: a value of 0 gives 1, and so does a missing personality or a level that isn't
    /// numeric.
    /// </summary>
    [JsonIgnore]
    public int PlayerLevel =>
        PersonalityConfiguration?.PlayerLevel?.ProvideValue(this) is INumericValue level ? Math.Max(1, level.AsInt()) : 1;

    protected abstract BaseBotPersonalityConfiguration? PersonalityConfiguration { get; }

    /// <summary>
    /// These player events have no effect on a bot and complete at once.
    /// </summary>
    public FrameTask OnMissionStarted() => FrameTask.CompletedTask;
    public FrameTask OnMissionCompleted() => FrameTask.CompletedTask;
    public FrameTask OnEnemyDefeated() => FrameTask.CompletedTask;
    public FrameTask OnSkillDealtDamage() => FrameTask.CompletedTask;
    public FrameTask OnSkillHeal() => FrameTask.CompletedTask;
    public FrameTask OnSkillBlockDamage() => FrameTask.CompletedTask;
    public FrameTask OnSkillActivated() => FrameTask.CompletedTask;
}
