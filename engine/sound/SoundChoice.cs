namespace Trailvex.Engine;

/// <summary>A switch or state. Its group is the folder of its file: <c>sound/switches/Gear/GaleCleats</c>.</summary>
public abstract class SoundChoice : Asset
{
    public string Group => AssetId[..Math.Max(0, AssetId.LastIndexOf('/'))];
}
