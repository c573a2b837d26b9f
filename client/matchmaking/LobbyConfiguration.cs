using Trailvex.Client.Run;

namespace Trailvex.Client.Matchmaking;

/// <summary>Configures a locally simulated lobby and the mission that follows it.</summary>
public abstract class LobbyConfiguration : Asset
{
    public LocalSimConfig LocalSimConfig = null!;
    public ContentDefinitionAssetReference ContentDefRef = null!;

    /// <summary>Null until <see cref="LoadCachedAssetReferencesAsync"/> has run.</summary>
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
