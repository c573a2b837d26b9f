/*
 * Literal for a Skill as content, as opposed to a SkillContext, which rules are evaluated against.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Game Data/Skills")]
public sealed class SkillValue : ContentValue<SkillValue, Skill, SkillAssetReference>
{
    public SkillValue() { }

    [JsonConstructor]
    public SkillValue(Skill? value) : base(value) { }

    /// <summary>
    /// Shown when no skill is set or loaded.
    /// </summary>
    protected override string Undefined => "Skill(<Undefined>)";
    protected override string KindOf(Skill asset) => "Skill";
}
