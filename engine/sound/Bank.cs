namespace Trailvex.Engine;

/// <summary>Names a sound bank; in a file it is the bank's asset id.</summary>
public sealed class Bank(string assetId) : AssetReference<WwiseAddressableSoundBank>(assetId)
{
    private WwiseAddressableSoundBank? bank;

    public string Name => AssetId[(AssetId.LastIndexOf('/') + 1)..];

    /// <summary>The bank asset, whose sounds may not be loaded yet; null without an id.</summary>
    public WwiseAddressableSoundBank? WwiseObjectReference => HasId ? bank ??= Store.Get<WwiseAddressableSoundBank>(AssetId) : null;

    /// <summary>Starts loading the bank's sounds. They stay for the whole run of the program.</summary>
    public void Load() => WwiseObjectReference?.Load();
}
