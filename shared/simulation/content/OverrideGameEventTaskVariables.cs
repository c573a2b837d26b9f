using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>What an event changes in the starting variables of a task.</summary>
public class OverrideGameEventTaskVariables
    : OverrideVariableValuePairs<GameEventTaskVariableDefinition, List<GameEventTaskVariableValuePair>, OverrideGameEventTaskVariableValuePair>
{
    [JsonIgnore]
    protected override List<VariableValuePair>? OriginalVariableValuePairs => OriginalVars?
        .Select(pair => new VariableValuePair(pair.Variable, pair.InitialValue)).ToList();
}
