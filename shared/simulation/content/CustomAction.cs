using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A named list of triggers that is run on request.</summary>
public abstract class CustomAction
{
    public string ActionId = "";

    /// <summary>When false, only another trigger may execute it.</summary>
    public bool ClientAllowedToExecute;
    public string? ActionName;
    [JsonIgnore, DynamicContext] public List<ITrigger> Triggers = [];

    public override string ToString() => ActionName ?? "Unnamed Action";
}
