namespace OskelShared.Package.Simulation;

/// <summary>A human player in a battle, or a bot that stands in for one.</summary>
public interface IPlayerContext : ICharacterContext
{
    /// <summary>The player's persistent state; null for a bot.</summary>
    IEternalPlayerContext? EternalPlayerContext { get; }

    string TitleEntityId { get; set; }
    RunPace CurrentRunPace { get; set; }

    /// <summary>The kilometres run so far. Thread-safe.</summary>
    IThreadSafe<float> ThreadSafeRunDistance { get; }

    /// <summary>In kilometres per hour.</summary>
    float BaselinePace { get; set; }

    FrameTask OnMissionStarted();
    FrameTask OnMissionCompleted();
    FrameTask OnEnemyDefeated();
    FrameTask OnSkillDealtDamage();
    FrameTask OnSkillHeal();
    FrameTask OnSkillBlockDamage();
    FrameTask OnSkillActivated();
}
