/*
 * Alternates a bot between running and resting according to an endurance that movement burns and
 * rest restores. Each update acts on the current state, and Recharge and Move change that state
 * when endurance crosses a threshold. Pace and burn values are drawn once from the configuration.
 * Distance goes straight into the bot's run distance, and the bot's CurrentRunPace is not touched.
 */
namespace OskelShared.Package.Simulation;

/// <summary>Runs until its endurance is used up, then rests. It doesn't move before it is given a state.</summary>
public class ClassicBotAIContext : IBotAIContext
{
    private const float FullEndurance = 100;

    /// <summary>Endurance burns twice as fast for each increase of this many kilometres per hour.</summary>
    private const float PaceThatDoublesBurn = 2.5f;

    private float endurance = FullEndurance;

    public float Endurance
    {
        get => endurance;
        // The clamp makes exhaustion land on exactly 0, which the equality test in Move relies on.
        set => endurance = Math.Clamp(value, 0, FullEndurance);
    }

    public RunBotState RunState { get; set; }
    public float EnduranceBurn { get; set; }
    public float EnduranceRecharge { get; set; }
    public float EnduranceChargeThreshold { get; set; }
    public float EnduranceCriticalThreshold { get; set; }
    public float RestingPace { get; set; }
    public float RunningPace { get; set; }
    public float RestingPaceVariance { get; set; }
    public float RunningPaceVariance { get; set; }

    public BaseBotPersonalityConfiguration? Personality => null;

    public ClassicBotAIContext(BotsConfig config)
    {
        EnduranceBurn = RandomUtils.NextFloat(config.AiMinEnduranceBurn, config.AiMaxEnduranceBurn);
        EnduranceChargeThreshold = config.AiEnduranceChargeThreshold;
        EnduranceCriticalThreshold = config.AiEnduranceCriticalThreshold;
        EnduranceRecharge = RandomUtils.NextFloat(config.AiMinEnduranceRecovery, config.AiMaxEnduranceRecovery);
        RunningPace = RandomUtils.NextFloat(config.AiMinRunningPace, config.AiMaxRunningPace);
        // The variance is in kilometres per hour: 10 km/h with 5 percent gives 0.5, so actual
        // paces lie around 9.5 to 10.5.
        RunningPaceVariance = RunningPace * config.AiPaceVariancePercent / 100;
        RestingPace = RandomUtils.NextFloat(config.AiMinRestingPace, config.AiMaxRestingPace);
        RestingPaceVariance = RestingPace * config.AiPaceVariancePercent / 100;
    }

    public void Update(TimeSpan elapsedTime, RunBotSession botSession)
    {
        var seconds = (float)elapsedTime.TotalSeconds;
        switch (RunState)
        {
            case RunBotState.RUNNING:
                Move(botSession, RunningPace, RunningPaceVariance, seconds);
                break;
            case RunBotState.RESTING:
                // Recharging may already switch the state to RUNNING, but this update still moves
                // at the resting pace.
                Recharge(seconds);
                Move(botSession, RestingPace, RestingPaceVariance, seconds);
                break;
            case RunBotState.STOPPED:
                Recharge(seconds);
                break;
        }
    }

    private void Recharge(float seconds)
    {
        Endurance += seconds * EnduranceRecharge;
        if (Endurance >= EnduranceChargeThreshold)
            RunState = RunBotState.RUNNING;
    }

    private void Move(RunBotSession bot, float pace, float variance, float seconds)
    {
        var actualPace = pace + RandomUtils.NextFloat(-variance, variance);
        bot.ThreadSafeRunDistance.Add(actualPace / 3600 * seconds);
        // Resting burns endurance too, only at a lower pace. The factor is 2 at 2.5 km/h, 4 at 5
        // km/h and 16 at 10 km/h.
        Endurance -= EnduranceBurn * MathF.Pow(2, actualPace / PaceThatDoublesBurn) * seconds;
        if (Endurance >= EnduranceCriticalThreshold)
            return;

        // An empty bot stops and only recharges. Between zero and the critical threshold, a coin
        // toss in each update decides whether it rests, so bots don't all slow down at the same
        // point.
        if (Endurance == 0)
            RunState = RunBotState.STOPPED;
        else if (RandomUtils.NextBool())
            RunState = RunBotState.RESTING;
    }
}
