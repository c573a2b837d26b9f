namespace Trailvex.Engine;

/// <summary>One of several choices in a group, which is the folder of its file: <c>sound/switches/Gear/GaleCleats</c>.</summary>
public abstract class SoundChoice : Asset
{
    public string Group => AssetId[..Math.Max(0, AssetId.LastIndexOf('/'))];
}
