/*
 * Literal for an EnemyNpc, with storage and comparison inherited from ContentValue.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Game Data/Enemies")]
public sealed class EnemyNpcValue : ContentValue<EnemyNpcValue, EnemyNpc, EnemyNpcAssetReference>
{
    public EnemyNpcValue() { }

    [JsonConstructor]
    public EnemyNpcValue(EnemyNpc? value) : base(value) { }

    protected override string Undefined => "EnemyNpc(<undefined>)";
    /// <summary>
    /// Forms the prefix of the description: an asset named Wolf reads EnemyNpc("Wolf").
    /// </summary>
    protected override string KindOf(EnemyNpc asset) => "EnemyNpc";
}
