/*
 * Literal for a GameEventTask, with storage and comparison inherited from ContentValue.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Game Data")]
public sealed class GameEventTaskValue : ContentValue<GameEventTaskValue, GameEventTask, GameEventTaskAssetReference>
{
    public GameEventTaskValue() { }

    [JsonConstructor]
    public GameEventTaskValue(GameEventTask? value) : base(value) { }

    protected override string Undefined => "TheValue(\"<undefined>\")";
    /// <summary>
    /// Descriptions therefore start with TheValue, not with the type name, as in TheValue("Hunt").
    /// </summary>
    protected override string KindOf(GameEventTask asset) => "TheValue";
}
