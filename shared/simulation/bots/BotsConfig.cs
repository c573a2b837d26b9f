namespace OskelShared.Package.Simulation;

/// <summary>How many bots fill a run, and how the classic ones run. Paces are in kilometres per hour.</summary>
public class BotsConfig
{
    private int displayNameCursor = -1;

    public int TargetPopulation { get; set; }
    public List<string> DisplayNames { get; set; } = [];
    public TimeSpan HumanReplacementDelay { get; set; }
    public TimeSpan BotLogicTime { get; set; }
    public int PopulationUpdateInterval { get; set; }
    public int AiUpdateIntervalMillis { get; set; }
    public float AiUpdateIntervalSeconds => AiUpdateIntervalMillis / 1000f;

    /// <summary>Endurance ranges from 0 to 100. Burn and recovery are per second.</summary>
    public float AiMinEnduranceBurn { get; set; }
    public float AiMaxEnduranceBurn { get; set; }
    public float AiMinEnduranceRecovery { get; set; }
    public float AiMaxEnduranceRecovery { get; set; }
    public float AiEnduranceChargeThreshold { get; set; }
    public float AiEnduranceCriticalThreshold { get; set; }
    public float AiMinRunningPace { get; set; }
    public float AiMaxRunningPace { get; set; }
    public float AiMinRestingPace { get; set; }
    public float AiMaxRestingPace { get; set; }
    public float AiPaceVariancePercent { get; set; }

    /// <summary>Cycles through the display names.</summary>
    public string NextDisplayName()
    {
        if (DisplayNames.Count == 0)
            throw new ArgumentOutOfRangeException(nameof(DisplayNames), "There are no names for bots.");
        displayNameCursor = (displayNameCursor + 1) % DisplayNames.Count;
        return DisplayNames[displayNameCursor];
    }
}
