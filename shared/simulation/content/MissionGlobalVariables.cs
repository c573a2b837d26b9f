/*
 * Wraps the starting values of global variables in one object.
 */
namespace OskelShared.Package.Simulation;

public class MissionGlobalVariables
{
    public List<MissionGlobalVariableValuePair> InitialGlobalVariables = [];
}
