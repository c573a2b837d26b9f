using System.Text;

namespace Trailvex.Engine;

/// <summary>
/// Assets that are loaded together because they refer to each other. All are created before the last one is filled, so references may be cyclic. They
/// are not published before <see cref="Finish"/>.
/// </summary>
/// <param name="store">The store that receives the assets; null when they are only checked.</param>
internal sealed class AssetBatch(AssetCatalog catalog, AssetStore? store)
{
    private readonly Queue<(AuthoredReader Reader, object Instance)> unfilled = [];
    private readonly List<(AssetEntry Entry, AuthoredReader Reader)> files = [];
    private readonly Dictionary<AssetEntry, List<string>> problems = [];
    private readonly List<AssetEntry> made = [];
    private readonly Queue<Action> afterFilling = [];
    private readonly Queue<AuthoredReader> incomplete = [];
    private readonly List<(IAssetReference Reference, Action<string> Report)> references = [];

    /// <summary>True while an asset is being created, when its code may re-enter the store.</summary>
    public bool IsWorking { get; private set; }

    /// <summary>Creates the asset, to be filled by <see cref="Step"/>; null on failure.</summary>
    public EngineObject? Make(AssetEntry entry)
    {
        // Content can be checked without a game, layouts can't be built without one.
        if (entry.Instance != null || problems.ContainsKey(entry) || (entry.Templates != null && store == null && GameLoop.Main == null))
            return entry.Instance;

        var wasWorking = IsWorking;
        IsWorking = true;
        made.Add(entry);
        try
        {
            entry.Instance = entry.Templates != null ? entry.Templates.Get(entry.Id) : entry.Importer != null ? entry.Importer.Import(entry.Path!)
                : (EngineObject?)Create(entry, catalog.NameOf(entry), () => File.ReadAllBytes(entry.Path!), AssetCatalog.HeadOf(entry).TypeName, typeof(Asset));
        }
        catch (AssetException broken)
        {
            Fail(entry, broken.Message);
        }
        catch (Exception broken)
        {
            Fail(entry, $"{catalog.NameOf(entry)}: {broken.Message}");
        }
        finally
        {
            IsWorking = wasWorking;
        }
        if (entry.Instance is Asset asset)
        {
            asset.AssetId = entry.Id;
            asset.Name = entry.Id[(entry.Id.LastIndexOf('/') + 1)..];
        }
        return entry.Instance;
    }

    /// <summary>
    /// Resolves another asset's id to its object, which may not be filled yet. Null on failure, with the reason unless that asset itself is broken.
    /// </summary>
    public EngineObject? Link(string id, Type type, AssetEntry owner, out string problem)
    {
        problem = "";
        if (catalog.LeavesOut(type))
            return null;
        if (catalog.Find(id) is not { } entry)
        {
            problem = $"there is no asset \"{id}\"";
            return null;
        }
        owner.Uses.Add(entry);
        var instance = Make(entry);
        if (TypeOf(entry) is { } found && !type.IsAssignableFrom(found))
            problem = $"\"{id}\" is a {found.Name}, no {type.Name}";
        return instance;
    }

    /// <param name="report">Kept only during a content check, because it retains the file's whole text.</param>
    public void Register(IAssetReference reference, Action<string> report)
    {
        reference.Store = store;
        if (store == null)
            references.Add((reference, report));
    }

    public void WhenAllAreFilled(Action work) => afterFilling.Enqueue(work);

    /// <summary>Deserialises an object that is not an asset of the catalogue from JSON.</summary>
    public object? Make(AssetEntry entry, string json, Type type)
    {
        var text = Encoding.UTF8.GetBytes(json);
        return Create(entry, "text", () => text, null, type);
    }

    public bool HasFailed(AssetEntry entry) => problems.ContainsKey(entry);

    public bool HasUnfilled => unfilled.Count > 0;

    /// <summary>Fills one more object, or completes one when all are filled; false when nothing is left to do.</summary>
    public bool Step()
    {
        IsWorking = true;
        try
        {
            if (unfilled.TryDequeue(out var next))
                next.Reader.FillRoot(next.Instance);
            else if (afterFilling.TryDequeue(out var work))
                work();
            else if (incomplete.TryDequeue(out var reader))
                reader.Made.ForEach(instance => Complete(instance, reader));
            else
                return false;
            return true;
        }
        finally
        {
            IsWorking = false;
        }
    }

    /// <summary>Runs all remaining steps.</summary>
    public void Finish()
    {
        while (Step())
        { }
        foreach (var (entry, reader) in files)
            if (reader.Problems.Count > 0)
                Fail(entry, reader.Problems);
    }

    /// <summary>Publishes the valid assets. Those that are broken or refer to a broken one are dropped, so the next load retries them.</summary>
    public void Settle()
    {
        if (problems.Count > 0)
            DropBroken();
        foreach (var entry in made)
            entry.IsReady = entry.Instance != null;
    }

    /// <summary>Runs the objects' own checks and verifies their lazy references. One line for each problem.</summary>
    public IEnumerable<string> Check()
    {
        foreach (var (_, reader) in files.Where(file => file.Reader.Problems.Count == 0))
        {
            reader.ReportOmissions();
            foreach (var text in reader.Made.OfType<IAuthoredCheck>().SelectMany(ProblemsIn))
                reader.Problem(text);
        }

        foreach (var (reference, report) in references.Where(r => r.Reference.AssetId.Length > 0 && !catalog.LeavesOut(r.Reference.AssetType)))
        {
            if (catalog.Find(reference.AssetId) is not { } entry)
                report($"there is no asset \"{reference.AssetId}\"");
            else if (TypeOf(entry) is { } found && !reference.AssetType.IsAssignableFrom(found))
                report($"\"{reference.AssetId}\" is a {found.Name}, no {reference.AssetType.Name}");
        }
        return problems.Values.SelectMany(list => list).Concat(files.SelectMany(file => file.Reader.Problems)).Distinct();
    }

    /// <summary>What is wrong with an asset after <see cref="Finish"/>: one line for each problem.</summary>
    public IReadOnlyList<string> ProblemsOf(AssetEntry entry) => problems.TryGetValue(entry, out var list) ? list : [];

    private void DropBroken()
    {
        var users = made.SelectMany(user => user.Uses, (user, used) => (user, used)).ToLookup(x => x.used, x => x.user);
        var waiting = new Queue<AssetEntry>(problems.Keys);
        while (waiting.TryDequeue(out var broken))
        {
            foreach (var user in users[broken].Where(user => !problems.ContainsKey(user)))
            {
                problems[user] = problems[broken];
                waiting.Enqueue(user);
            }
        }
        foreach (var entry in problems.Keys)
        {
            entry.Instance = null;
            entry.Uses.Clear();
        }
    }

    private object? Create(AssetEntry entry, string file, Func<byte[]> text, string? typeName, Type type)
    {
        var reader = new AuthoredReader(file, text, this, entry);
        if (reader.CreateRoot(typeName, type) is not { } instance)
        {
            Fail(entry, reader.Problems);
            return null;
        }
        files.Add((entry, reader));
        unfilled.Enqueue((reader, instance));
        incomplete.Enqueue(reader);
        return instance;
    }

    private static Type? TypeOf(AssetEntry entry) => entry.Templates?.TypeOf(entry.Id) ?? entry.Instance?.GetType();

    private static IEnumerable<string> ProblemsIn(IAuthoredCheck checkable)
    {
        try
        {
            return [.. checkable.Check()];
        }
        catch (Exception error)
        {
            return [$"{checkable.GetType().Name} can't be checked: {error}"];
        }
    }

    private static void Complete(object instance, AuthoredReader reader)
    {
        try
        {
            (instance as Asset)?.Complete(reader.ProblemAt);
            (instance as IAuthoredCallbacks)?.AfterLoad();
        }
        catch (Exception error)
        {
            reader.Problem($"{instance.GetType().Name}: {error.Message}");
        }
    }

    private void Fail(AssetEntry entry, params IEnumerable<string> texts)
    {
        if (!problems.TryGetValue(entry, out var list))
            problems[entry] = list = [];
        list.AddRange(texts);
    }
}
