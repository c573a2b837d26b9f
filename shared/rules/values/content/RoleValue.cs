/*
 * Literal for a Role; ContentValue holds the asset or reference and compares it.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Game Data/Roles")]
public sealed class RoleValue : ContentValue<RoleValue, Role, RoleAssetReference>
{
    public RoleValue() { }

    [JsonConstructor]
    public RoleValue(Role? value) : base(value) { }

    protected override string Undefined => "Role(<undefined>)";
    /// <summary>
    /// A role named Healer is described as Role("Healer").
    /// </summary>
    protected override string KindOf(Role asset) => "Role";
}
