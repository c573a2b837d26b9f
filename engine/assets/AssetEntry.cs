namespace Trailvex.Engine;

/// <summary>What the store knows of one asset id.</summary>
internal sealed class AssetEntry(string id)
{
    public string Id { get; } = id;

    /// <summary>The file; null for a layout in C#.</summary>
    public string? Path { get; init; }

    public AssetImporter? Importer { get; init; }
    public TemplateSource? Templates { get; init; }

    /// <summary>The file's header; null until it has been read.</summary>
    public AssetHead? Head { get; set; }

    /// <summary>The single object for this id; null until it is created.</summary>
    public EngineObject? Instance { get; set; }

    /// <summary>True when the object and all that it refers to are complete.</summary>
    public bool IsReady { get; set; }

    /// <summary>The assets that this one refers to directly.</summary>
    public HashSet<AssetEntry> Uses { get; } = [];

    public int Loads { get; set; }
    public bool IsPinned { get; set; }
    public bool IsEnabled { get; set; }

    /// <summary>The number of the last mark-and-sweep pass that reached this asset.</summary>
    public int Mark { get; set; }

    public override string ToString() => Id;
}
