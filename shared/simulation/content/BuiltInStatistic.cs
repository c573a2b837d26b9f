namespace OskelShared.Package.Simulation;

public enum BuiltInStatistic
{
    None,
    MissionsCompleted,
    EnemiesDefeated,
    DistanceTraveled,
    BaselinePace,

    /// <summary>The statistic is a <see cref="StatisticDefinition"/>.</summary>
    Custom = 999999,
}
