/*
 * Stands in for a player in the tests and keeps what the battle tells it, in order of arrival, for
 * a test to read afterwards. The callbacks turn the current EventParameters into text through
 * Note. Starting health is worked out at each read, so it follows a change of the first piece of
 * equipment.
 */
namespace OskelShared.Tests;

/// <summary>A player that records every message and notification.</summary>
public class TestPlayer(string id) : CharacterContext, IPlayerContext, IRunner
{
    public readonly List<BaseJsonObject> Messages = [];
    public readonly List<string> Notifications = [];

    public IEternalPlayerContext? EternalPlayerContext { get; set; }
    public string TitleEntityId { get; set; } = id;
    public RunPace CurrentRunPace { get; set; }
    public IThreadSafe<float> ThreadSafeRunDistance { get; } = new ThreadSafeFloat(0);
    public float BaselinePace { get; set; } = 10;
    public float RunDistance => ThreadSafeRunDistance.Value;

    /// <summary>The equipped gear's health; 100 without gear.</summary>
    public override float StartingHealth =>
        Equipment is [{ TheGear.GearLevels.Count: > 0 } worn, ..] ? worn.TheGear.GetGearFromLevel(worn.Level).Health : base.StartingHealth;

    /// <summary>
    /// Keeps the message itself and completes at once, so a caller that awaits it does not wait.
    /// </summary>
    public override FrameTask SendMessage<Tmessage>(Tmessage message)
    {
        Messages.Add(message);
        return FrameTask.CompletedTask;
    }

    public FrameTask OnMissionStarted() => Note("mission started");
    public FrameTask OnMissionCompleted() => Note("mission completed");
    /// <summary>
    /// The parameters hold only during the event, so the text must be built here and not when a
    /// test reads it. A missing parameter leaves a gap in the text instead of throwing.
    /// </summary>
    public FrameTask OnEnemyDefeated() => Note($"defeated {EventParameters.DefeatedEnemyType?.TheValue?.Id}");
    public FrameTask OnSkillDealtDamage() => Note($"{EventParameters.CurrentSkill?.TheValue?.Id} dealt {EventParameters.DamageAmount?.Value}");
    public FrameTask OnSkillHeal() => Note($"{EventParameters.CurrentSkill?.TheValue?.Id} healed {EventParameters.HealAmount?.Value}");
    public FrameTask OnSkillBlockDamage() => Note($"{EventParameters.CurrentSkill?.TheValue?.Id} blocked {EventParameters.BlockAmount?.Value}");
    public FrameTask OnSkillActivated() => Note($"{EventParameters.CurrentSkill?.TheValue?.Id} of {EventParameters.CurrentGear?.TheValue?.Id} activated");

    private FrameTask Note(string what)
    {
        Notifications.Add(what);
        return FrameTask.CompletedTask;
    }
}
