using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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
