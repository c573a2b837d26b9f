namespace OskelShared.Package.Core;

/// <summary>A cached reference to content, which the content registry releases when it is disposed.</summary>
public abstract class GameDataAssetReferenceCached<Tasset>(string guid) : AssetReferenceCached<Tasset>(guid), IGameDataAssetReferenceCached
    where Tasset : GameData
{
    protected override FrameTask<Tasset> BeginLoadingAssetAsync()
    {
        SharedGameDataControllerProvider.Instance.RegisterGameDataAssetRefForCleanupLater(this);
        return base.BeginLoadingAssetAsync();
    }
}
