/*
 * Base definition of effects: their kind, how they are shown and what fires when they start or
 * stop. OnEffectStarted and OnEffectStopped each turn a list into one trigger when read;
 * ModifierCollection fires them as it adds and removes a modifier.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>The definition of something that affects a battle over time.</summary>
public class Effect : GameData
{
    public enum Type { None, Damage, Heal, Block }

    public enum DisplayType { None, Damage, Heal, Block, Intervals }

    public bool EquipableByPlayer;

    /// <summary>How screens show it.</summary>
    [JsonIgnore] public DisplayType DisplayStyle;

    public Type EffectType;
    [JsonIgnore, SkillEffectContext] public List<ITrigger> OnEffectStartedTriggers = [];
    [JsonIgnore, SkillEffectContext] public List<ITrigger> OnEffectStoppedTriggers = [];

    [JsonIgnore] public ITrigger<ISkillEffectContext>? OnEffectStarted => GenericMultiTrigger.GetSingleTrigger<ISkillEffectContext>(OnEffectStartedTriggers);
    [JsonIgnore] public ITrigger<ISkillEffectContext>? OnEffectStopped => GenericMultiTrigger.GetSingleTrigger<ISkillEffectContext>(OnEffectStoppedTriggers);
}
