namespace OskelShared.Package.Core;

public class RunGraphAssetReference(string guid) : AssetReferenceCached<EndableGraph>(guid)
{
    /// <summary>Ends the graph before it is given up.</summary>
    public override async FrameTask ReleaseCached()
    {
        await WaitForRunningLoad();
        if (Cached is { } graph && graph.Exists())
            graph.Dispose();
        await base.ReleaseCached();
    }
}
