using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Core;

/// <summary>A piece of authored content. Two objects with the same id are the same piece of content.</summary>
public abstract class GameData : Asset
{
    [Authored] private string id = "";
    [Authored] private List<GameDataTag>? dataTags = [];

    /// <summary>Unique across all content; empty when the content has none.</summary>
    [AllowNull]
    public string Id
    {
        get => id;
        set => id = value ?? "";
    }

    /// <summary>Whether the content carries the tag itself or through the parents of its tags.</summary>
    public bool HasTag(GameDataTag? tag) => HasTag(tag, null);

    /// <param name="tag">The tag that is looked for.</param>
    /// <param name="visitedTags">The tags visited so far, which guards against cycles; null for a new search.</param>
    public bool HasTag(GameDataTag? tag, HashSet<GameDataTag>? visitedTags)
    {
        if (dataTags is null or [])
            return false;
        if (dataTags.Any(own => own == tag))
            return true;

        List<GameDataTag> unvisited = visitedTags is null ? dataTags : [.. dataTags.Where(own => !visitedTags.Contains(own))];
        visitedTags ??= [];
        visitedTags.UnionWith(unvisited);
        return unvisited.Any(parent => parent.HasTag(tag, visitedTags));
    }

    public static bool TestEquality(GameData? l, GameData? r) =>
        ReferenceEquals(l, r) || (l is not null && r is not null && l.id == r.id);

    public static bool operator ==(GameData? l, GameData? r) => TestEquality(l, r);

    public static bool operator !=(GameData? l, GameData? r) => !TestEquality(l, r);

    public override bool Equals(object? other) => other is GameData data && id == data.id;

    public override int GetHashCode() => id.Length == 0 ? 0 : id.GetHashCode();
}
