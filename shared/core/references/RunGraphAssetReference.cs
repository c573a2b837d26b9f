namespace OskelShared.Package.Core;

public class RunGraphAssetReference(string guid) : AssetReferenceCached<EndableGraph>(guid)
{
    /// <summary>Ends the graph before releasing it. A graph that the next run requests while it is still loading is kept.</summary>
    public override async FrameTask ReleaseCached()
    {
        var requests = LoadRequests;
        await WaitForRunningLoad();
        if (LoadRequests != requests)
            return;
        if (Cached is { } graph && graph.Exists())
            graph.Dispose();
        await base.ReleaseCached();
    }
}
