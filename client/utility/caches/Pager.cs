using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Client.Utility;

/// <summary>A list that the backend returns page by page, with a continuation token.</summary>
public class Pager<T> : CachedList<T>
{
    public Pager(uint pageSize, uint cacheDuration = DefaultCacheDuration) : base(cacheDuration) => PageSize = pageSize;

    /// <summary>Starts with the first page, and keeps its list.</summary>
    public Pager(uint pageSize, string? token, int totalCount, List<T> list, uint cacheDuration = DefaultCacheDuration) : this(pageSize, cacheDuration)
    {
        Token = token;
        TotalCount = totalCount;
        this.list = list;
    }

    /// <summary>The continuation token for the next page.</summary>
    public string? Token { get; private set; }

    public uint PageSize { get; }

    /// <summary>The last cached page, counted from 0.</summary>
    public uint CurrentPage { get; private set; }

    /// <summary>The length of the whole list, as far as it is known here.</summary>
    public int TotalCount { get; private set; }

    /// <summary>A request for pages of another size can't be served from here.</summary>
    public bool IsValid(uint pageSize) => pageSize == PageSize && IsValid();

    public void AddNewPage(string? newToken, int totalCount, IEnumerable<T> newRange)
    {
        Token = newToken;
        TotalCount = totalCount;
        CurrentPage++;
        Timestamp = Time.UtcNow;
        list.AddRangeDistinct(newRange);
    }

    /// <summary>The elements from the start of this page on, also those of later ones.</summary>
    public bool TryGetCachedPage(uint page, [NotNullWhen(true)] out List<T>? range)
    {
        range = page > CurrentPage ? null : [.. list.Skip((int)(page * PageSize))];
        return range != null;
    }

    public override void Add(T element)
    {
        base.Add(element);
        TotalCount++;
    }

    public override void AddRange(IEnumerable<T> range)
    {
        var before = list.Count;
        base.AddRange(range);
        TotalCount += list.Count - before;
    }

    /// <summary>The element may be on a page that is not cached, so the total is decremented in any case.</summary>
    public override void Remove(T element)
    {
        base.Remove(element);
        TotalCount--;
    }
}
