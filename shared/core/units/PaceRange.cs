using Newtonsoft.Json;

namespace OskelShared.Package.Utils;

/// <summary>The paces from one to another, both included.</summary>
[method: JsonConstructor]
public readonly struct PaceRange(PaceValue min, PaceValue max)
{
    public readonly PaceValue Min = min;
    public readonly PaceValue Max = max;

    public bool IsValueInRange(PaceValue value) => Min <= value && value <= Max;
}
