using Newtonsoft.Json;

namespace OskelShared.Package.Core;

/// <summary>Names a screen that a push message can lead to. The screens themselves are the client's.</summary>
public class DeepLink : GameData
{
    [JsonIgnore] public AssetReference<Asset>? panelRef;
    [JsonIgnore] public AssetReference<Asset>? stackRef;
    [JsonIgnore] public AssetReference<Asset>? providerRef;

    /// <summary>Shows a notice of its own when the message arrives while the game is open.</summary>
    public bool showToastInForeground;
}
