/*
 * Literal for an objective of any type derived from BaseObjective, built on ContentValue.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Game Data/Objectives")]
public sealed class ObjectiveValue : ContentValue<ObjectiveValue, BaseObjective, BaseObjectiveAssetReference>
{
    public ObjectiveValue() { }

    [JsonConstructor]
    public ObjectiveValue(BaseObjective? value) : base(value) { }

    protected override string Undefined => "Objective(<undefined>)";
    /// <summary>
    /// Uses the runtime type, so the description tells which type of objective it is.
    /// </summary>
    protected override string KindOf(BaseObjective asset) => asset.GetType().Name;
}
