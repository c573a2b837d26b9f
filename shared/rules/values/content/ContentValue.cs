using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>
/// A literal that names a piece of content. It holds the asset itself, or a reference to it when the holder
/// must not pull the asset into its own load group; then it reads as undefined until somebody has loaded it.
/// </summary>
public abstract class ContentValue<Tself, Tasset, Treference> : ConcreteValue<Tself>, IGameDataValue
    where Tself : ContentValue<Tself, Tasset, Treference>
    where Tasset : GameData
    where Treference : GameDataAssetReferenceCached<Tasset>
{
    [Authored] private bool UseAssetReference;
    [Authored] private Tasset? Value;
    [Authored, SharedRequireAddress] private Treference? ValueReference;

    protected ContentValue() { }
    protected ContentValue(Tasset? value) => Value = value;

    [JsonProperty("Value")]
    public Tasset? TheValue => UseAssetReference ? ValueReference?.Cached : Value;

    public GameData? AsGameData() => TheValue;

    public override string DescribeValue => TheValue is { } asset ? $"{KindOf(asset)}(\"{NameOf(asset)}\")" : Undefined;

    /// <summary>Compares the content, whether each side holds the asset or a reference.</summary>
    public override bool IsEqualTo(IValue? other) => other is Tself value && Equals(TheValue, value.TheValue);

    protected abstract string Undefined { get; }
    protected abstract string KindOf(Tasset asset);
    protected virtual string? NameOf(Tasset asset) => asset.Name;
}
