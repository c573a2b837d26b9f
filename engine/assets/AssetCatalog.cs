namespace Trailvex.Engine;

/// <summary>The index of all assets: the files of a folder and the layouts in C#.</summary>
internal sealed class AssetCatalog
{
    private readonly Dictionary<string, AssetEntry> entries = [];
    private readonly string folder;
    private readonly Type[] leftOut;

    /// <param name="dataOnly">Leaves out pictures, fonts, recordings and layouts.</param>
    public AssetCatalog(string folder, bool dataOnly)
    {
        if (!Directory.Exists(folder))
            throw new AssetException($"The content folder {folder} is missing.");

        this.folder = folder;
        var importers = AuthoredTypes.CreateAll<AssetImporter>().SelectMany(i => i.Endings, (i, ending) => (i, ending)).ToDictionary(x => x.ending, x => x.i);
        leftOut = dataOnly ? [typeof(Component), .. importers.Values.Select(i => i.AssetType)] : [];
        foreach (var path in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var ending = Path.GetExtension(path);
            var importer = importers.GetValueOrDefault(ending);
            if (ending == ".json" || (importer != null && !dataOnly))
                Add(new AssetEntry(Path.ChangeExtension(RelativePathOf(path), null)) { Path = path, Importer = importer });
        }
        foreach (var source in dataOnly ? [] : AuthoredTypes.CreateAll<TemplateSource>())
            foreach (var id in source.AssetIds)
                Add(new AssetEntry(id) { Templates = source });
        Entries = [.. entries.Values.OrderBy(entry => entry.Id, StringComparer.Ordinal)];
    }

    /// <summary>Ordered by id.</summary>
    public IReadOnlyCollection<AssetEntry> Entries { get; }

    /// <summary>Ids that two files or layouts share.</summary>
    public List<string> Problems { get; } = [];

    public AssetEntry? Find(string id) => entries.GetValueOrDefault(id);

    /// <summary>True for the types that a data-only catalogue omits, such as pictures.</summary>
    public bool LeavesOut(Type type) => leftOut.Any(t => t.IsAssignableFrom(type));

    /// <summary>The file name for error messages.</summary>
    public string NameOf(AssetEntry entry) => entry.Path == null ? entry.Id : RelativePathOf(entry.Path);

    /// <summary>Reads the headers of all data files, which hold the labels.</summary>
    public void ReadHeads()
    {
        foreach (var entry in Entries.Where(entry => entry is { Path: not null, Importer: null }))
            HeadOf(entry);
    }

    /// <summary>Logs the files whose header could not be read to its end.</summary>
    public void ReportBrokenHeads()
    {
        foreach (var entry in Entries.Where(entry => entry.Head is { IsWhole: false }))
            EngineLog.Write(LogKind.Error, $"{NameOf(entry)} is broken, so no label may find it.");
    }

    public static AssetHead HeadOf(AssetEntry entry) => entry.Head ??= AssetHead.Read(File.ReadAllBytes(entry.Path!));

    private string RelativePathOf(string path) => path[folder.Length..].Replace('\\', '/').TrimStart('/');

    private void Add(AssetEntry entry)
    {
        if (!entries.TryAdd(entry.Id, entry))
            Problems.Add($"{NameOf(entry)}: the asset id \"{entry.Id}\" is taken by {NameOf(entries[entry.Id])}");
    }
}
