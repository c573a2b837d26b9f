/*
 * Literal for a GameDataTag, built on ContentValue, which compares the tags that two values hold.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Game Data/Tags")]
public sealed class GameDataTagValue : ContentValue<GameDataTagValue, GameDataTag, GameDataTagAssetReference>
{
    public GameDataTagValue() { }

    [JsonConstructor]
    public GameDataTagValue(GameDataTag? value) : base(value) { }

    /// <summary>
    /// Two undefined tag values compare equal, since both read as null.
    /// </summary>
    protected override string Undefined => "GameDataTag(<Undefined>)";
    protected override string KindOf(GameDataTag asset) => "GameDataTag";
}
