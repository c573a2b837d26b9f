namespace OskelShared.Package.Core;

/// <summary>A content id in a record, resolved lazily and cached. A failed lookup is retried on the next access.</summary>
public struct ContentLink<T> where T : GameData
{
    private string? id;
    private T? content;

    public string? Id
    {
        readonly get => id;
        set
        {
            id = value;
            if (content?.Id != value)
                content = null;
        }
    }

    public T? Content
    {
        get => content ??= Find(id);
        set
        {
            content = value;
            id = value?.Id;
        }
    }

    /// <summary>The content with that id; null for an empty id, which is not logged as an error.</summary>
    public static T? Find(string? id) => string.IsNullOrEmpty(id) ? null : SharedGameDataControllerProvider.Instance.Get<T>(id);
}
