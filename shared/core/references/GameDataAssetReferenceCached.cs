namespace OskelShared.Package.Core;

/// <summary>A cached reference to content, which the content registry releases when it is disposed.</summary>
public abstract class GameDataAssetReferenceCached<Tasset>(string guid) : AssetReferenceCached<Tasset>(guid), IGameDataAssetReferenceCached
    where Tasset : GameData
{
    public override async FrameTask ReleaseCached()
    {
        Log.DebugFormat("Releasing cached asset Name:{0}", Cached.Exists() ? Cached.Name : "<b>not cached</b>");
        if (await WaitForRunningLoad() is IGameDataAssetReferenceCached holder)
            await holder.ReleaseCached();
        if (Handle.IsValid)
            Release();
    }

    protected override FrameTask<Tasset> BeginLoadingAssetAsync()
    {
        SharedGameDataControllerProvider.Instance.RegisterGameDataAssetRefForCleanupLater(this);
        return base.BeginLoadingAssetAsync();
    }
}
