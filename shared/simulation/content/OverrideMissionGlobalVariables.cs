/*
 * Feeds a mission's starting global variables to the base class as plain pairs of variable and
 * value.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>What a mission area changes in its mission's starting variables.</summary>
public class OverrideMissionGlobalVariables
    : OverrideVariableValuePairs<GlobalVariableDefinition, MissionGlobalVariables, OverrideMissionGlobalVariableValuePair>
{
    [JsonIgnore]
    public List<OverrideMissionGlobalVariableValuePair> GlobalVariables => Variables;

    /// <summary>
    /// Null without originals or without their list; otherwise a new list at each read, so adding
    /// to it doesn't change the originals.
    /// </summary>
    [JsonIgnore]
    protected override List<VariableValuePair>? OriginalVariableValuePairs => OriginalVars?.InitialGlobalVariables?
        .Select(pair => new VariableValuePair(pair.Variable, pair.InitialValue)).ToList();
}
