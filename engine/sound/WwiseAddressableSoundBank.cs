namespace Trailvex.Engine;

/// <summary>The sounds that are loaded together, for each language.</summary>
public class WwiseAddressableSoundBank : Asset
{
#pragma warning disable IDE0044, CS0649, CS0169
    private BankLoadState loadState;
#pragma warning restore IDE0044, CS0649, CS0169

    /// <summary>The running or finished load of each language, "SFX" (sounds without words) first.</summary>
    public IReadOnlyDictionary<string, AssetHandle<Asset>> Data => throw new NotImplementedException();
}
