/*
 * Keeps one list of triggers for each moment a bot can react to, and offers each list as a single
 * character trigger through a matching property. The lists are the state to edit; the properties
 * only derive from them. The parameter attributes differ between lists, so a trigger that relies
 * on a previous pace, for example, suits the pace list but not the skill list.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A bot whose behaviour is written in triggers.</summary>
[Context(typeof(AdvancedRunBotSession))]
public class AdvancedBotPersonality : BaseBotPersonalityConfiguration
{
    /// <summary>Set when the bot first enters a battle.</summary>
    public List<VariableValuePair> InitialVariablesList = [];

    /// <summary>Fired every frame.</summary>
    [JsonIgnore, CurrentRunPaceParam, CurrentSpeedParam, ElapsedTimeSecondsParam] public List<ITrigger> AlwaysTriggers = [];
    [JsonIgnore] public List<ITrigger> OnBotSpawnedTriggers = [];
    [JsonIgnore] public List<ITrigger> OnBotDespawnedTriggers = [];
    [JsonIgnore, CurrentRunPaceParam, CurrentSpeedParam, PreviousRunPaceParam, PreviousSpeedParam] public List<ITrigger> OnBotChangedPaceTriggers = [];
    [JsonIgnore, CurrentRunPaceParam, CurrentSkillParam, CurrentSkillStateParam, CurrentSpeedParam, PreviousSkillStateParam]
    public List<ITrigger> OnSkillStateChangedTriggers = [];

    [JsonIgnore] public ITrigger<ICharacterContext>? Always => Reaction(AlwaysTriggers);
    [JsonIgnore] public ITrigger<ICharacterContext>? OnBotSpawned => Reaction(OnBotSpawnedTriggers);
    [JsonIgnore] public ITrigger<ICharacterContext>? OnBotDespawned => Reaction(OnBotDespawnedTriggers);
    [JsonIgnore] public ITrigger<ICharacterContext>? OnBotChangedPace => Reaction(OnBotChangedPaceTriggers);
    [JsonIgnore] public ITrigger<ICharacterContext>? OnSkillStateChanged => Reaction(OnSkillStateChangedTriggers);

    /// <summary>
    /// Runs again on each read of the properties above, so a list replaced in the meantime is
    /// picked up by the next read. The result can be null, which callers must handle.
    /// </summary>
    private static ITrigger<ICharacterContext>? Reaction(List<ITrigger> triggers) =>
        GenericMultiTrigger.GetSingleTrigger<ICharacterContext>(triggers);
}
