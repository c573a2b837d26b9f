using System.Diagnostics;
using log4net;

namespace OskelShared.Package.Core;

/// <summary>Names an asset that is loaded once, on first use, and stays loaded until it is released.</summary>
public abstract class AssetReferenceCached<Tasset>(string guid) : AssetReference<Tasset>(guid) where Tasset : EngineObject
{
    protected static readonly ILog Log = LogManager.GetLogger("AssetReferenceCached`1");

    /// <summary>The asset, once it is loaded.</summary>
    public Tasset? Cached => Handle.IsValid && Handle.IsDone ? Handle.Result : null;

    /// <summary>How often the asset has been asked for with <see cref="LoadCached()"/>.</summary>
    protected int LoadRequests { get; private set; }

    private bool IsLoading => Handle.IsValid && !Handle.IsDone;

    /// <summary>The asset, loading it first when needed. Callers share a running load; a failed one is tried again.</summary>
    public async FrameTask<Tasset> LoadCached()
    {
        LoadRequests++;
        if (IsLoading)
        {
            Log.DebugFormat("Still loading cached asset:{0}", AssetId);
            return await FinishPreviouslyStartedLoadingProcess();
        }

        if (TryGetLoaded() is { } loaded)
            return loaded;

        Log.DebugFormat("Loading cached asset for the first time - AssetGUID:{0}", AssetId);
        return await BeginLoadingAssetAsync();
    }

    /// <summary>Loads like <see cref="LoadCached()"/>, and reports the progress from 0 to 1 once a frame.</summary>
    public async FrameTask<Tasset> LoadCached(Action<float> onProgress)
    {
        var started = Stopwatch.GetTimestamp();
        if (IsLoading)
        {
            Log.DebugFormat("Still loading cached asset:{0}", AssetId);
            return LoadedFromCache(await Handle.WithProgress(onProgress), started);
        }

        if (TryGetLoaded() is { } loaded)
        {
            onProgress(1);
            return loaded;
        }

        Log.DebugFormat("Loading cached asset for the first time - AssetGUID:{0}", AssetId);
        return LoadedForTheFirstTime(await LoadAsync().WithProgress(onProgress), started);
    }

    /// <summary>Releases the asset, after a running load has finished.</summary>
    public virtual async FrameTask ReleaseCached()
    {
        Log.DebugFormat("Releasing cached asset Name:{0}", Cached.Exists() ? Cached.Name : "<b>not cached</b>");
        // Content that finishes loading only now was never registered for cleanup, so release its references here.
        if (await WaitForRunningLoad() is IGameDataAssetReferenceCached holder)
            await holder.ReleaseCached();
        if (Handle.IsValid)
            Release();
    }

    protected virtual async FrameTask<Tasset> BeginLoadingAssetAsync()
    {
        var started = Stopwatch.GetTimestamp();
        return LoadedForTheFirstTime(await LoadAsync(), started);
    }

    protected async FrameTask<Tasset> FinishPreviouslyStartedLoadingProcess()
    {
        var started = Stopwatch.GetTimestamp();
        return LoadedFromCache(await Handle, started);
    }

    /// <summary>The result of the running load; null when nothing is loading or the load fails, which is logged.</summary>
    protected async FrameTask<Tasset?> WaitForRunningLoad()
    {
        if (!IsLoading)
            return null;

        try
        {
            return await FinishPreviouslyStartedLoadingProcess();
        }
        catch (Exception e)
        {
            Log.Warn($"The asset {AssetId} was released while its load failed.", e);
            return null;
        }
    }

    private Tasset? TryGetLoaded()
    {
        if (!Handle.IsValid)
            return null;

        if (Handle.Status == AssetStatus.Failed)
        {
            Release();
            return null;
        }

        Log.DebugFormat("Cached asset already finished loading - AssetGUID:{0}", AssetId);
        return Handle.Result;
    }

    private static Tasset LoadedFromCache(Tasset asset, long started)
    {
        Log.InfoFormat("Loaded from cache - Name:{0} in {1}ms", asset.Name, Durations.MillisecondsSince(started));
        return asset;
    }

    private Tasset LoadedForTheFirstTime(Tasset asset, long started)
    {
        Log.InfoFormat("Loaded for the first time - AssetGUID:{0} Name:{1} in {2}ms", AssetId, asset.Name, Durations.MillisecondsSince(started));
        return asset;
    }
}
