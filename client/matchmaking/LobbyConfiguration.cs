using Trailvex.Client.Run;

namespace Trailvex.Client.Matchmaking;

/// <summary>A lobby that the phone plays by itself, and the mission behind it.</summary>
public abstract class LobbyConfiguration : Asset
{
    public LocalSimConfig LocalSimConfig = null!;
    public ContentDefinitionAssetReference ContentDefRef = null!;

    /// <summary>None until the references are loaded.</summary>
    public ContentDefinition? ContentDef => ContentDefRef.Cached;

    public async FrameTask LoadCachedAssetReferencesAsync()
    {
        await ContentDefRef.LoadCached();
        await LocalSimConfig.LoadCachedAssetReferencesAsync();
    }

    public async FrameTask ReleaseCachedAssetReferencesAsync()
    {
        await ContentDefRef.ReleaseCached();
        await LocalSimConfig.ReleaseCachedAssetReferencesAsync();
    }
}
