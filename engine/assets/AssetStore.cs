using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>The authored assets of one folder. An id resolves to the same object for the life of the process. Thread-safe.</summary>
/// <param name="folder">The content folder.</param>
/// <param name="dataOnly">For a service: pictures, fonts, recordings and layouts are left out, and references to them stay empty.</param>
public sealed class AssetStore(string folder, bool dataOnly = false)
{
    private readonly Lock gate = new();
    private readonly ConditionalWeakTable<SceneObject, Action> instances = [];
    private readonly List<AssetEntry> enabled = [];
    private AssetCatalog? catalog;
    private AssetBatch? open;
    private Task? reading;
    private int sweeps;

    public string Folder { get; } = Path.GetFullPath(folder);

    private AssetCatalog Catalog => catalog ??= new AssetCatalog(Folder, dataOnly);

    /// <summary>The real time that a load by label may take in one frame. Without a limit, its number of frames is the same on every machine.</summary>
    public TimeSpan WorkPerFrame { get; set; } = TimeSpan.FromMilliseconds(8);

    /// <summary>Does the file work of <see cref="InitializeAsync"/> on the calling thread. Logs nothing, so it may run before the log is open.</summary>
    internal void ReadAhead()
    {
        AssetCatalog known;
        lock (gate)
            known = Catalog;
        known.ReadHeads();
    }

    /// <summary>Finds all assets and reads their labels.</summary>
    public AssetHandle<bool> InitializeAsync()
    {
        var load = new AssetLoad<bool>();
        _ = Run();
        return new(load);

        async Task Run()
        {
            try
            {
                await ReadHeads();
                load.Succeed(true, []);
            }
            catch (Exception error)
            {
                load.Fail(error);
            }
        }
    }

    /// <summary>Starts a load; the handle is valid at once.</summary>
    public AssetHandle<T> LoadAsync<T>(string assetId) where T : EngineObject
    {
        var load = new AssetLoad<T>();
        if (IsReady(assetId))
            Load();
        else
            InNextTurn(Load);
        return new(load);

        void Load()
        {
            if (load.IsReleased)
            {
                load.Cancel();
                return;
            }
            AssetEntry entry;
            T asset;
            try
            {
                lock (gate)
                {
                    asset = Find<T>(assetId, out entry);
                    entry.Loads++;
                    Enable(entry);
                }
            }
            catch (Exception error)
            {
                load.Fail(error);
                return;
            }
            // Continuations run inside this call, so it is made outside the lock.
            load.Succeed(asset, [entry]);
        }
    }

    /// <summary>Loads every asset that has one of the labels, each once, ordered by id.</summary>
    public AssetHandle<IReadOnlyList<T>> LoadAllAsync<T>(params IEnumerable<string> labels) where T : EngineObject
    {
        var load = new AssetLoad<IReadOnlyList<T>>();
        _ = Run(labels.ToHashSet());
        return new(load);

        async Task Run(HashSet<string> wanted)
        {
            AssetEntry[] entries;
            List<T> assets;
            try
            {
                await ReadHeads();
                lock (gate)
                    entries = [.. Catalog.Entries.Where(entry => entry.Head?.Labels.Any(wanted.Contains) == true)];
                while (!MakeSome(entries))
                {
                    load.Progress = entries.Count(entry => entry.Instance != null) / (float)entries.Length;
                    await NextTurn();
                }
                lock (gate)
                    assets = FindAll<T>(entries);
                for (var used = UseSome(entries, 0); used < entries.Length; used = UseSome(entries, used))
                    await NextTurn();
            }
            catch (Exception error)
            {
                load.Fail(error);
                return;
            }
            if (load.IsReleased)
            {
                GiveBack(entries);
                load.Cancel();
            }
            else
                load.Succeed(assets, entries);
        }
    }

    /// <summary>Bytes still to fetch for these labels: all content is on the disk.</summary>
    public FrameTask<long> GetDownloadSizeAsync(params IEnumerable<string> labels) => FrameTask<long>.FromResult(0);

    /// <summary>Loads a layout and instantiates it. Release the object with <see cref="ReleaseInstance"/>.</summary>
    public async FrameTask<SceneObject> InstantiateAsync(string assetId, RectTransform? parent = null, bool keepWorldPlacement = false)
    {
        var handle = LoadAsync<Component>(assetId);
        var instance = SceneObject.Instantiate(await handle, parent, keepWorldPlacement).SceneObject;
        instances.Add(instance, () => Release(handle));
        return instance;
    }

    /// <summary>Destroys the object and releases its layout.</summary>
    public void ReleaseInstance(SceneObject instance)
    {
        if (!instances.Remove(instance, out var release))
            throw new ArgumentException($"\"{instance.Name}\" was not made by {nameof(InstantiateAsync)}, or has been released.", nameof(instance));
        SceneObject.Destroy(instance);
        release();
    }

    public void Release<T>(AssetHandle<T> handle)
    {
        var load = handle.Load;
        load.IsReleased = true;
        GiveBack(load.Entries);
    }

    /// <summary>Loads the asset synchronously. It is never released.</summary>
    public T Get<T>(string assetId) where T : EngineObject
    {
        lock (gate)
        {
            var asset = Find<T>(assetId, out var entry);
            entry.IsPinned = true;
            Enable(entry);
            return asset;
        }
    }

    /// <summary>Deserialises an authored object. The assets that it refers to are never released.</summary>
    public T Read<T>(string json)
    {
        lock (gate)
        {
            FinishOpen();
            var text = new AssetEntry("");
            var batch = new AssetBatch(Catalog, this);
            var instance = batch.Make(text, json, typeof(T));
            Finish(batch);
            if (batch.ProblemsOf(text) is { Count: > 0 } problems)
                throw new AssetException(string.Join('\n', problems));

            foreach (var entry in text.Uses)
            {
                entry.IsPinned = true;
                Enable(entry);
            }
            (instance as Asset)?.Enable();
            return (T)instance!;
        }
    }

    /// <summary>Serialises an authored object in the format of asset files.</summary>
    public string Write(object authored)
    {
        lock (gate)
        {
            var labels = authored is Asset { AssetId.Length: > 0 } asset && Catalog.Find(asset.AssetId) is { } entry ? AssetCatalog.HeadOf(entry).Labels : [];
            return new AuthoredWriter().WriteRoot(authored, labels);
        }
    }

    /// <summary>Every problem of all content, one line each, without touching the assets in use.</summary>
    public IReadOnlyList<string> CheckAll()
    {
        var all = new AssetCatalog(Folder, dataOnly);
        var batch = new AssetBatch(all, null);
        foreach (var entry in all.Entries)
            batch.Make(entry);
        batch.Finish();
        return [.. all.Problems, .. batch.Check()];
    }

    /// <summary>Disables and destroys all assets at the end of the program.</summary>
    internal void Close()
    {
        lock (gate)
        {
            FinishOpen();
            foreach (var entry in Enumerable.Reverse(enabled))
                (entry.Instance as Asset)?.Disable();
            enabled.Clear();
            foreach (var entry in catalog?.Entries ?? [])
                (entry.Instance as Asset)?.Destroy();
            catalog = null;
            reading = null;
        }
    }

    private bool IsReady(string assetId)
    {
        lock (gate)
            return catalog?.Find(assetId) is { IsReady: true };
    }

    private T Find<T>(string assetId, out AssetEntry entry) where T : EngineObject
    {
        entry = Catalog.Find(assetId)
            ?? throw new AssetException(string.IsNullOrEmpty(assetId) ? "An empty asset id names no asset." : $"There is no asset \"{assetId}\" in {Folder}.");
        if (!entry.IsReady)
            FinishOpen();
        if (!entry.IsReady)
        {
            var batch = new AssetBatch(Catalog, this);
            batch.Make(entry);
            Finish(batch);
            if (batch.ProblemsOf(entry) is { Count: > 0 } problems)
                throw new AssetException($"Can't load \"{assetId}\":\n{string.Join('\n', problems)}");
        }
        return entry.Instance as T ?? throw new AssetException($"\"{assetId}\" is a {entry.Instance!.GetType().Name}, no {typeof(T).Name}.");
    }

    private List<T> FindAll<T>(AssetEntry[] entries) where T : EngineObject
    {
        var assets = new List<T>(entries.Length);
        var problems = new List<string>();
        foreach (var entry in entries)
        {
            try
            {
                assets.Add(entry is { IsReady: true, Instance: T asset } ? asset : Find<T>(entry.Id, out _));
            }
            catch (AssetException broken)
            {
                problems.Add(broken.Message);
            }
        }
        return problems.Count == 0 ? assets : throw new AssetException(string.Join('\n', problems));
    }

    /// <summary>Creates assets for one frame's time budget; true when all are created.</summary>
    private bool MakeSome(AssetEntry[] entries)
    {
        lock (gate)
        {
            // Another load may have finished the batch between two frames.
            open ??= new AssetBatch(Catalog, this);
            var next = 0;
            for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < WorkPerFrame;)
            {
                while (next < entries.Length && (entries[next].Instance != null || open.HasFailed(entries[next])))
                    next++;
                if (next < entries.Length && !open.HasUnfilled)
                    open.Make(entries[next]);
                else if (!open.Step())
                {
                    FinishOpen();
                    return true;
                }
            }
            return false;
        }
    }

    /// <summary>Enables assets for one frame's time budget; returns how many are enabled so far.</summary>
    private int UseSome(AssetEntry[] entries, int used)
    {
        lock (gate)
        {
            for (var start = Stopwatch.GetTimestamp(); used < entries.Length && Stopwatch.GetElapsedTime(start) < WorkPerFrame; used++)
            {
                entries[used].Loads++;
                Enable(entries[used]);
            }
            return used;
        }
    }

    private void FinishOpen()
    {
        if (open is not { IsWorking: false } batch)
            return;
        open = null;
        Finish(batch);
    }

    private static void Finish(AssetBatch batch)
    {
        batch.Finish();
        batch.Settle();
    }

    private void Enable(AssetEntry entry)
    {
        if (entry.IsEnabled)
            return;
        entry.IsEnabled = true;
        foreach (var used in entry.Uses)
            Enable(used);
        enabled.Add(entry);
        (entry.Instance as Asset)?.Enable();
    }

    private void GiveBack(IReadOnlyList<AssetEntry> entries)
    {
        lock (gate)
        {
            foreach (var entry in entries)
                entry.Loads--;
            if (entries.Any(entry => entry.Loads == 0 && !entry.IsPinned))
                DisableUnused();
        }
    }

    /// <summary>Mark and sweep: references may be cyclic, so reference counts are not enough.</summary>
    private void DisableUnused()
    {
        var sweep = ++sweeps;
        var reached = new Stack<AssetEntry>(enabled.Where(entry => entry.Loads > 0 || entry.IsPinned));
        while (reached.TryPop(out var entry))
        {
            if (entry.Mark == sweep)
                continue;
            entry.Mark = sweep;
            foreach (var used in entry.Uses)
                reached.Push(used);
        }

        var unused = enabled.Where(entry => entry.Mark != sweep).ToArray();
        enabled.RemoveAll(entry => entry.Mark != sweep);
        foreach (var entry in unused.Reverse())
        {
            entry.IsEnabled = false;
            (entry.Instance as Asset)?.Disable();
        }
    }

    private Task ReadHeads()
    {
        lock (gate)
        {
            var known = Catalog;
            return reading ??= Task.Run(() =>
            {
                known.ReadHeads();
                known.ReportBrokenHeads();
            });
        }
    }

    private static void InNextTurn(Action work)
    {
        if (SynchronizationContext.Current is { } context)
            context.Post(_ => work(), null);
        else
            work();
    }

    /// <summary>Waits for the next frame, if the caller runs in a frame context.</summary>
    private static Task NextTurn()
    {
        var turn = new TaskCompletionSource();
        InNextTurn(turn.SetResult);
        return turn.Task;
    }
}
