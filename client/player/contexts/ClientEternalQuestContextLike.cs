/*
 * Supplies event hooks and setters that do nothing, so the derived contexts only add the reading
 * of their records. The hooks return a default task and start no work.
 */
namespace Trailvex.Client.Player;

/// <summary>Base of quest line, quest and task contexts. The backend tracks progress, so client events don't change them.</summary>
public abstract class ClientEternalQuestContextLike
{
    public virtual FrameTask OnMissionStarted() => default;
    public virtual FrameTask OnMissionCompleted() => default;
    public virtual FrameTask OnEnemyDefeated() => default;
    public virtual FrameTask OnSkillDealtDamage() => default;
    public virtual FrameTask OnSkillHeal() => default;
    public virtual FrameTask OnSkillBlockDamage() => default;
    public virtual FrameTask OnSkillActivated() => default;
    public virtual FrameTask OnGearUpgraded() => default;
    public virtual FrameTask OnPlayerLevelUp() => default;
    public virtual FrameTask OnGearExpEarned() => default;
    public virtual FrameTask OnPlayerExpEarned() => default;
    public virtual FrameTask OnPlayerLogin() => default;
    public virtual FrameTask OnDistanceTraveled() => default;

    /// <summary>
    /// The value is dropped without a warning, here and in SetValues. It can't be read back either,
    /// since GetValue throws in the quest and task contexts.
    /// </summary>
    public virtual void SetValue(VariableDefinition variableDefinition, IValue? value)
    {
    }

    public virtual void SetValues(List<VariableValuePair>? variableValues)
    {
    }
}
