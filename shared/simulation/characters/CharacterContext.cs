/*
 * Holds the state of a character in a battle: health, gear, objectives and variables. Assigning
 * GameContext drives its life cycle, running the despawn hook for the old battle and the spawn
 * hook for the new one. Spawning loads variables, starting health and configured events from the
 * character's definition, if there is one, and then fires the spawn trigger. Each update fires the
 * always trigger, then advances objectives and finally gear. Changes to health and objectives mark
 * the character dirty until the flag is reset.
 */
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A character in a battle.</summary>
public abstract class CharacterContext : ICharacterContext, IMutableCharacterOwnership, IMutableGameContextOwnership
{
    private readonly List<IObjectiveContext> internalObjectives = [];
    private readonly VariableStore dynamicValues = new();
    private List<GearContext> characterEquipment = [];
    private IGameContext? gameContext;
    /// <summary>
    /// Set on the first entry into a battle and not cleared afterwards, so that the first entry
    /// runs no despawn hook.
    /// </summary>
    private bool hasSpawned;
    private Character? internalCharacter;
    private string? internalCharacterId;
    private float characterHealth;
    private float startingHealth = 100;
    private bool dirtyFlag;

    internal ITrigger<ICharacterContext>? TriggerAlways { get; set; }
    internal ITrigger<ICharacterContext>? TriggerOnSpawnInGameWorld { get; set; }
    internal ITrigger<ICharacterContext>? TriggerOnDespawnFromGameWorld { get; set; }

    public Character? Character
    {
        get => internalCharacter;
        set
        {
            // Character and CharacterId are kept in step: each setter fills both fields. The
            // definition must not be null here, since its id is read.
            internalCharacter = value;
            internalCharacterId = value!.Id;
        }
    }

    public string? CharacterId
    {
        get => internalCharacterId;
        set
        {
            internalCharacterId = value;
            // Looks the definition up by its id as a GenericCharacter.
            internalCharacter = SharedGameDataControllerProvider.Instance.Get<GenericCharacter>(value);
        }
    }

    public ModifierCollection<float> OnHealthChange { get; } = new();

    /// <summary>Entering another battle leaves the old one and spawns the character anew.</summary>
    [JsonIgnore]
    public virtual IGameContext? GameContext
    {
        get => gameContext;
        set
        {
            // Assigning null or the same battle runs neither hook. The despawn hook runs while the
            // old battle is still set, and the spawn hook runs once the new one is in place.
            var enters = value is not null && !ReferenceEquals(value, gameContext);
            if (enters && hasSpawned)
                OnDespawnedFromGame();
            gameContext = value;
            hasSpawned |= enters;
            if (enters)
                OnSpawnedIntoGame();
        }
    }

    [JsonIgnore]
    public ICharacterContext? Owner { get; set; }

    /// <summary>A new value passes the health modifiers and is kept between zero and the starting health.</summary>
    public float Health
    {
        get => characterHealth;
        set
        {
            // Modifiers see the old health and may change the new value before it is clamped. With
            // a starting health of 100, a result of 120 becomes 100 and one of -5 becomes 0.
            OnHealthChange.ApplyModifiers(characterHealth, ref value);
            characterHealth = Math.Clamp(value, 0, StartingHealth);
            // Applies only to a character whose definition asks for it, and does nothing outside a
            // battle.
            if (characterHealth == 0 && internalCharacter is { DespawnOnZeroHealth: true })
                gameContext?.RemoveCharacter(this);
            dirtyFlag = true;
        }
    }

    public virtual float StartingHealth => startingHealth;
    /// <summary>
    /// Returns a new list each time, so changing it doesn't affect the character; use AddObjective
    /// and RemoveObjective.
    /// </summary>
    public List<IObjectiveContext> Objectives => [.. internalObjectives];

    [SuppressMessage("Usage", "CA2208", Justification = "The text names the property; the parameter name would only say value.")]
    public List<GearContext> Equipment
    {
        get => characterEquipment;
        set => characterEquipment = value ?? throw new ArgumentNullException("CharacterContext.Equipment value cannot be null.");
    }

    public ICharacterContext? LastInteractedCharacter { get; set; }
    public virtual int CompletedObjectives { get; private set; }
    public virtual int CompletedEnemyObjectives { get; private set; }

    public bool Dirty
    {
        // Also true while a piece of gear is dirty. Setting it to false clears only the
        // character's own flag; ResetDirty clears the gear as well.
        get => dirtyFlag || characterEquipment.Exists(gear => gear.Dirty);
        set => dirtyFlag = value;
    }

    /// <summary>The health of the first equipped gear at its level; 0 without gear.</summary>
    protected float HealthOfFirstGear =>
        characterEquipment is [{ TheGear: { GearLevels.Count: > 0 } gear } worn, ..] ? gear.GetGearFromLevel(worn.Level).Health : 0;

    /// <summary>Names the character in the trace of its update.</summary>
    protected KeyValuePair<string, object?>[] TraceDetails => [new("CharacterId", internalCharacterId)];

    public virtual void ResetDirty()
    {
        dirtyFlag = false;
        foreach (var gear in characterEquipment)
            gear.ResetDirty();
    }

    public void AddObjective(IObjectiveContext objective)
    {
        internalObjectives.Add(objective);
        // The owner is set before the objective starts, so that starting it can rely on its
        // character.
        objective.Owner = this;
        objective.StartObjective();
        dirtyFlag = true;
    }

    public virtual void RemoveObjective(IObjectiveContext objective)
    {
        // Keeps an earlier dirty state when the objective wasn't in the list.
        dirtyFlag = internalObjectives.Remove(objective) || Dirty;
        // Only completed objectives are counted. An enemy objective raises both counters.
        if (objective.ObjectiveState != ObjectiveState.Completed)
            return;
        CompletedObjectives++;
        if (objective is ObjectiveContext { TheObjective: EnemyObjective })
            CompletedEnemyObjectives++;
    }

    public virtual FrameTask SendMessage<Tmessage>(Tmessage message) where Tmessage : BaseJsonObject => FrameTask.CompletedTask;

    public virtual void Update(TimeSpan elapsedTime)
    {
        TriggerAlways?.Fire(this);

        // Loops over a snapshot, because an objective may be added or removed during an update,
        // and changing a list while enumerating it throws.
        using (var current = new Snapshot<IObjectiveContext>(internalObjectives))
            foreach (var objective in current.Items)
                objective.UpdateObjective(elapsedTime);

        using (var worn = new Snapshot<GearContext>(characterEquipment))
            foreach (var gear in worn.Items)
                gear.UpdateSkills(elapsedTime);
    }

    public IValue? GetValue(VariableDefinition variableDefinition) => dynamicValues[variableDefinition];

    public void SetValue(VariableDefinition variableDefinition, IValue? value) => dynamicValues[variableDefinition] = value;

    /// <summary>Evaluates each value against this character and stores the result.</summary>
    public void SetValues(List<VariableValuePair>? variableValues)
    {
        // Values are stored one by one, so a later value can read a variable set earlier in the
        // list. A pair without a value stores NullValue, and a null list does nothing.
        foreach (var pair in variableValues ?? [])
            SetValue(pair.Variable!, ((IValue<ICharacterContext>?)pair.Value)?.ProvideValue(this) ?? NullValue.Instance);
    }

    /// <summary>Puts all the characters into the battle before the first one spawns, so that their spawn events can reach each other.</summary>
    internal static void SpawnTogether(IReadOnlyList<CharacterContext> characters, IGameContext game)
    {
        // Writes the fields directly, because the GameContext setter would spawn each character
        // before the next one is in the battle. No despawn hook runs here.
        foreach (var character in characters)
            (character.gameContext, character.hasSpawned) = (game, true);
        foreach (var character in characters)
            character.OnSpawnedIntoGame();
    }

    protected virtual void OnSpawnedIntoGame()
    {
        if (internalCharacter is not null)
        {
            SetValues(internalCharacter.InitialVariablesList);
            // Must precede the assignment of Health, whose setter clamps to StartingHealth. A
            // missing or non-numeric value leaves the field as it was, at first 100.
            if (((IValue<ICharacterContext>?)internalCharacter.StartingHealth)?.ProvideValue(this) is INumericValue number)
                startingHealth = number.AsFloat();
            Health = Math.Max(0, StartingHealth);
            foreach (var entry in internalCharacter.ConfiguredEvents ?? [])
                ConfiguredEventLoader.LoadEventActions(entry, FindSubject);
        }
        // Fires last, when variables, health and configured events are in place.
        TriggerOnSpawnInGameWorld?.Fire(this);
    }

    protected virtual void OnDespawnedFromGame() => TriggerOnDespawnFromGameWorld?.Fire(this);

    /// <summary>
    /// Resolves the subjects named by configured events. A singleton needs the battle to be set,
    /// which holds during spawning; an unlisted type gives null.
    /// </summary>
    private object? FindSubject(Subject subject) => subject.Type switch
    {
        SubjectType.Game => gameContext,
        SubjectType.Self => this,
        SubjectType.Singleton => gameContext!.GetSingletonCharacterForSubject(subject)?.Value,
        _ => null,
    };
}
