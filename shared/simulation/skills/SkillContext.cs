/*
 * Runs one skill through its phases in a battle: from Stopped through WarmUp and Active to
 * Cooldown, then back to Stopped. UpdateSkill drives it: it fires the Always trigger, applies the
 * active effects, adds the elapsed time, tests the active condition and then hands over to
 * CoolDown, AdvancePhase or LeavePhase. These share TotalTimeElapsed, which starts again from zero
 * with each warm-up, active phase and cooldown. TheSkill must be resolved before the first update,
 * because the phase code reads it without a null check.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A skill's state in a battle: its phase, timers and impact.</summary>
public class SkillContext : IDirty
{
    /// <summary>
    /// Filled only by AddEffect, which casts each entry to ISkillEffectContext. RemoveEffectContext
    /// relies on that when it casts back.
    /// </summary>
    private readonly List<IEffectContext> activeEffects = [];
    private ContentLink<Skill> internalSkill;
    private int numUses;
    private State currentState;
    private State previousState;

    /// <summary>Raised after each change, with the old and the new state.</summary>
    public event SkillStateChangedDelegate? OnStateChanged;

    public enum State { Stopped, WarmUp, Active, Cooldown }

    [JsonIgnore]
    public Skill? TheSkill
    {
        get => internalSkill.Content;
        set => internalSkill.Content = value;
    }

    public string? SkillId
    {
        get => internalSkill.Id;
        set => internalSkill.Id = value;
    }

    [JsonIgnore] public GearContext? SkillGearContext { get; set; }
    [JsonIgnore] public ICharacterContext? Owner { get; set; }
    [JsonIgnore] public bool Dirty { get; set; }

    /// <summary>How often the skill has become active in this battle.</summary>
    public int NumUses
    {
        get => numUses;
        set
        {
            numUses = value;
            Dirty = true;
        }
    }

    public State CurrentState
    {
        get => currentState;
        set
        {
            // The old state is read before it is overwritten because listeners get both. They run
            // at once, so at a phase change they still see the timer and durations of the phase
            // being left. Assigning the same state raises the event too.
            var left = currentState;
            currentState = value;
            Dirty = true;
            OnStateChanged?.Invoke(this, left, value);
        }
    }

    /// <summary>The state at the end of the last update that had something to decide.</summary>
    public State PreviousState
    {
        get => previousState;
        set
        {
            previousState = value;
            Dirty = true;
        }
    }

    /// <summary>
    /// These three durations are asked from the skill when their phase begins and then stay fixed
    /// for that phase, so a later change in what the skill would return doesn't move a running
    /// deadline.
    /// </summary>
    [JsonIgnore] public TimeSpan CurrentMaxActiveTime { get; set; }
    [JsonIgnore] public TimeSpan CurrentWarmUpTime { get; private set; }
    [JsonIgnore] public TimeSpan CurrentCooldownTime { get; private set; }

    /// <summary>
    /// Together with CurrentActiveCondition this shows when the condition has just become true,
    /// which CoolDown needs.
    /// </summary>
    public bool PreviousActiveCondition { get; set; }
    public bool CurrentActiveCondition { get; set; }

    /// <summary>The time since the current phase began.</summary>
    public TimeSpan TotalTimeElapsed { get; set; }

    /// <summary>The change of health caused by the latest effect.</summary>
    public float LastImpact { get; set; }
    public float TotalImpact { get; set; }

    /// <summary>How often an effect has been applied in the current use.</summary>
    public int TimesUsed { get; set; }

    /// <summary>A copy of the list.</summary>
    [JsonIgnore] public List<IEffectContext> ActiveEffects => [.. activeEffects];

    public virtual void ResetDirty() => Dirty = false;

    public void AddEffect(SkillEffect effect)
    {
        // An effect may yield no context. Then the list stays as it is and OnEffectStarted doesn't
        // fire.
        if (effect.CreateNewContext(this) is not { } created)
            return;
        var effectCtx = (ISkillEffectContext)created;
        activeEffects.Add(effectCtx);
        Dirty = true;
        effect.OnEffectStarted?.Fire(effectCtx);
    }

    public void RemoveEffect(SkillEffect effect)
    {
        // Takes the first match only: if the same effect was added twice, one call leaves the
        // second context running.
        if (activeEffects.Find(effectCtx => effectCtx.BaseEffect == effect) is { } found)
            RemoveEffectContext(found);
    }

    public void RemoveEffectContext(IEffectContext effectCtx)
    {
        // Leaving early here keeps OnEffectStopped from firing for a context that wasn't in the
        // list, for instance when it is removed a second time.
        if (!activeEffects.RemoveSame(effectCtx))
            return;
        Dirty = true;
        effectCtx.BaseEffect?.OnEffectStopped?.Fire((ISkillEffectContext)effectCtx);
    }

    /// <summary>Adds the impact of one application of an effect or modifier.</summary>
    internal void CountImpact(float change)
    {
        // For changes of -5 and then -3, LastImpact ends at -3, TotalImpact at -8 and TimesUsed at
        // 2. WarmUp sets all three back to zero.
        LastImpact = change;
        TotalImpact += change;
        TimesUsed++;
    }

    public virtual void UpdateSkill(TimeSpan elapsedTime)
    {
        using var trace = Tracelog.Current.StartNewContext("SkillContext", [new("SkillId", SkillId), new("Skill", TheSkill?.Name)]);
        // Fires in every state, even Stopped, and before the time is added, so the trigger still
        // sees the timer as the last update left it.
        ExecuteSkillTriggersWithLogging("[Always]", TheSkill!.Always);
        ApplyEffects(elapsedTime);
        Tracelog.Current.Log("Skill context CurrentState:{0}", currentState);

        // Added before the phase checks, so this update counts towards the deadline. With a
        // warm-up of 1 s and updates of 0.4 s the timer reads 0.4, 0.8 and 1.2: the third update
        // activates the skill, and the surplus 0.2 s is dropped when the timer restarts.
        TotalTimeElapsed += elapsedTime;
        CurrentActiveCondition = IsActiveConditionMet();
        // Cooldown is checked first, so it runs its full time whether or not the condition holds.
        if (currentState == State.Cooldown)
            CoolDown();
        else if (CurrentActiveCondition)
            AdvancePhase();
        else if (currentState != State.Stopped)
            LeavePhase();
        // Must come after the phase methods, since CoolDown compares the new condition with that
        // of the last update.
        PreviousActiveCondition = CurrentActiveCondition;
    }

    private void ApplyEffects(TimeSpan elapsedTime)
    {
        if (activeEffects.Count == 0)
            return;
        // Apply can lead back to AddEffect or RemoveEffectContext, and a foreach over
        // activeEffects itself would throw once the list changes.
        using var effects = new Snapshot<IEffectContext>(activeEffects);
        foreach (var effect in effects.Items)
            effect.Apply(elapsedTime, Owner?.GameContext);
    }

    private bool IsActiveConditionMet()
    {
        var decision = Tracelog.Current.StartDecision("Is skill active?");
        // A skill without an ActiveCondition counts as not met, so updates never start it.
        var met = TheSkill!.ActiveCondition is { } condition && condition.TestIn(this, decision);
        Tracelog.Current.AddDecisionExplanation(decision, met ? "True" : "False");
        Tracelog.Current.EndDecision(decision);
        return met;
    }

    private void CoolDown()
    {
        if (TotalTimeElapsed >= CurrentCooldownTime)
        {
            // The skill rests in Stopped until the next update, even if the condition already
            // holds.
            CurrentState = State.Stopped;
            ExecuteSkillTriggersWithLogging("[OnCompletedCoolingDown]", TheSkill!.OnCompletedCoolingDown);
        }
        else if (CurrentActiveCondition && !PreviousActiveCondition)
        {
            // Fires when the condition turns true, not for as long as it holds: false, true, true
            // gives one call.
            ExecuteSkillTriggersWithLogging("[OnSkillStillCoolingDown]", TheSkill!.OnSkillStillCoolingDown);
        }
        PreviousState = currentState;
    }

    /// <summary>Called while the active condition holds.</summary>
    private void AdvancePhase()
    {
        // WarmUp or Active before its deadline matches no case, so the skill simply stays in its
        // phase.
        switch (currentState)
        {
            // A MaxUses of zero or less means no limit. With a limit of 3 and three uses made, the
            // skill stays Stopped, and the trigger fires in each update in which the condition
            // holds.
            case State.Stopped when TheSkill!.MaxUses > 0 && numUses >= TheSkill.MaxUses:
                ExecuteSkillTriggersWithLogging("[OnMaxUsesLimitReached]", TheSkill.OnMaxUsesLimitReached);
                break;
            case State.Stopped:
                WarmUp();
                break;
            // Tested in a later update than the one that began the warm-up, so even a warm-up time
            // of zero lasts until the next update.
            case State.WarmUp when TotalTimeElapsed >= CurrentWarmUpTime:
                Activate();
                break;
            case State.Active when TotalTimeElapsed >= CurrentMaxActiveTime:
                Tracelog.Current.Log("Skill max active time reached. Skill will start cooling down.");
                CurrentState = State.Cooldown;
                CurrentCooldownTime = TheSkill!.GetCooldownTime(this);  // may depend on how much of the active time was used
                TotalTimeElapsed = TimeSpan.Zero;
                ExecuteSkillTriggersWithLogging("[OnStartCoolingDown]", TheSkill.OnStartCoolingDown);
                break;
        }
        PreviousState = currentState;
    }

    /// <summary>Called when the active condition no longer holds.</summary>
    private void LeavePhase()
    {
        // UpdateSkill comes here only from WarmUp or Active, so the other branch is always a
        // cancelled warm-up.
        if (currentState == State.Active)
        {
            Tracelog.Current.Log("Skill is now inactive. Starting to cooldown.");
            CurrentState = State.Cooldown;
            CurrentCooldownTime = TheSkill!.GetCooldownTime(this);
            ExecuteSkillTriggersWithLogging("[OnStartCoolingDown]", TheSkill.OnStartCoolingDown);
            Tracelog.Telemetry.TrackSkillEndedEvent(this);
            // Cleared after the cooldown time, the trigger and the telemetry, which are all given
            // this context and can still read the totals of the ended use.
            TotalImpact = 0;
            TotalTimeElapsed = TimeSpan.Zero;
        }
        else
        {
            Tracelog.Current.Log("Skill warmup cancelled before completing.");
            // No use is counted and no cooldown follows, so the skill can warm up again in the
            // next update. WarmUp then resets the timer.
            CurrentState = State.Stopped;
            ExecuteSkillTriggersWithLogging("[OnCancelWarmingUp]", TheSkill!.OnCancelWarmingUp);
            Tracelog.Telemetry.TrackSkillCancelledEvent(this);
        }
        PreviousState = currentState;
    }

    private void WarmUp()
    {
        CurrentState = State.WarmUp;
        CurrentWarmUpTime = TheSkill!.GetWarmUpTime(this);
        TimesUsed = 0;
        TotalTimeElapsed = TimeSpan.Zero;
        LastImpact = 0;
        TotalImpact = 0;
        ExecuteSkillTriggersWithLogging("[OnStartWarmUp]", TheSkill.OnStartWarmUp);
    }

    private void Activate()
    {
        CurrentState = State.Active;
        CurrentMaxActiveTime = TheSkill!.GetMaxTime(this);
        ExecuteSkillTriggersWithLogging("[OnSkillActivate]", TheSkill.OnSkillActivate);
        Tracelog.Telemetry.TrackSkillActivatedEvent(this);
        if (Owner is IPlayerContext player)
            player.GameContext.Register(
                PlayerNotifications.SkillActivated(player, this), $"{player.TitleEntityId} {TheSkill.Name} Fire OnSkillActivatedEvent For Player.");
        // Counted after the trigger and the notification, so during the first activation they
        // still find NumUses at 0.
        NumUses++;
        TotalTimeElapsed = TimeSpan.Zero;
    }

    private void ExecuteSkillTriggersWithLogging(string eventName, ITrigger<SkillContext>? trigger) => trigger.FireWithTrace(eventName, this);
}
