namespace Trailvex.Engine;

/// <summary>Names a sound bank; in a file it is the bank's asset id.</summary>
public sealed class Bank
{
    public Bank(string assetId) => throw new NotImplementedException();

    public string Name => throw new NotImplementedException();
    public WwiseAddressableSoundBank? WwiseObjectReference => throw new NotImplementedException();
    public void Load() => throw new NotImplementedException();
}
