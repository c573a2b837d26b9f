/*
 * Runs a bot whose pace, speed and reactions come from the triggers of its personality. Each
 * update publishes the elapsed seconds, lets the base class fire the always trigger and advance
 * objectives and gear, then adds the distance covered at the current speed. Pace and speed are
 * replaced together in SetRunPaceAndSpeed, which hands old and new values to the pace trigger.
 * Event parameters are written just before the trigger that may read them fires.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A bot that the triggers of its personality steer.</summary>
public class AdvancedRunBotSession : BotRunner
{
    private bool variablesInitialized;

    [JsonIgnore] public AdvancedBotPersonality Personality { get; }
    [JsonIgnore] public RunPaceValue CurrentPaceValue { get; private set; } = new(RunPace.Stopped);

    /// <summary>In kilometres per hour.</summary>
    [JsonIgnore] public DoubleValue CurrentSpeedValue { get; private set; } = new(0);

    public override RunPace CurrentRunPace
    {
        get => CurrentPaceValue.Value;
        set
        {
            // Setting the current pace again fires no trigger. A new pace keeps the present speed.
            if (value != CurrentRunPace)
                SetRunPaceAndSpeed(value, CurrentSpeedValue.Value);
        }
    }

    public AdvancedRunBotSession(AdvancedBotPersonality personality)
    {
        ArgumentNullException.ThrowIfNull(personality);
        Personality = personality;
        TriggerAlways = personality.Always;
    }

    protected override BaseBotPersonalityConfiguration? PersonalityConfiguration => Personality;

    public override void Update(TimeSpan elapsedTime)
    {
        // Must come before the base update, which fires the always trigger.
        EventParameters.ElapsedTimeSeconds = new DoubleValue(elapsedTime.TotalSeconds);
        base.Update(elapsedTime);
        // Uses the speed left by the triggers of this update. At 12 km/h, half a second adds 12 ×
        // 0.5 / 3600, about 0.0017 km.
        ThreadSafeRunDistance.Add((float)(CurrentSpeedValue.Value * elapsedTime.TotalHours));
    }

    /// <summary>
    /// Fires the pace trigger even when both values stay the same, unlike the setter of
    /// CurrentRunPace.
    /// </summary>
    public void SetRunPaceAndSpeed(RunPace pace, double speed)
    {
        var (oldPace, oldSpeed) = (CurrentPaceValue, CurrentSpeedValue);
        CurrentPaceValue = new RunPaceValue(pace);
        CurrentSpeedValue = new DoubleValue(speed);
        OnRunPaceAndSpeedChanged(oldPace, oldSpeed, CurrentPaceValue, CurrentSpeedValue);
    }

    protected virtual void OnRunPaceAndSpeedChanged(RunPaceValue oldPace, DoubleValue oldSpeed, RunPaceValue newPace, DoubleValue newSpeed)
    {
        if (Personality.OnBotChangedPace is not { } trigger)
            return;
        EventParameters.PreviousRunPace = oldPace;
        EventParameters.PreviousSpeed = oldSpeed;
        EventParameters.CurrentRunPace = CurrentPaceValue;
        EventParameters.CurrentSpeed = CurrentSpeedValue;
        trigger.Fire(this);
    }

    /// <summary>A bot that respawns keeps its variables.</summary>
    protected override void OnSpawnedIntoGame()
    {
        if (!variablesInitialized)
        {
            // The variables are set before the spawn trigger fires, so its actions can read them.
            SetValues(Personality.InitialVariablesList);
            variablesInitialized = true;
        }
        Personality.OnBotSpawned?.Fire(this);
        if (Personality.OnSkillStateChanged is null)
            return;
        // Subscribes only when the personality has a trigger for skill states; despawning tests
        // the same condition before it unsubscribes.
        foreach (var skill in OwnSkills)
            skill.OnStateChanged += OnSkillStateChanged;
    }

    protected override void OnDespawnedFromGame()
    {
        Personality.OnBotDespawned?.Fire(this);
        if (Personality.OnSkillStateChanged is null)
            return;
        foreach (var skill in OwnSkills)
            skill.OnStateChanged -= OnSkillStateChanged;
    }

    private IEnumerable<SkillContext> OwnSkills => Equipment.SelectMany(gear => gear.Skills);

    private void OnSkillStateChanged(SkillContext skill, SkillContext.State previousState, SkillContext.State newState)
    {
        EventParameters.CurrentSkill = new SkillValue(skill.TheSkill);
        EventParameters.PreviousSkillState = new SkillStateValue(previousState);
        EventParameters.CurrentSkillState = new SkillStateValue(newState);
        Personality.OnSkillStateChanged?.Fire(this);
    }
}
