namespace OskelShared.Package.Core;

/// <summary>
/// The id of content that a record carries, and the content itself once it was asked for. Content that isn't found is
/// looked up again next time.
/// </summary>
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

    /// <summary>The content with that id; none without an id, which is no mistake here.</summary>
    public static T? Find(string? id) => string.IsNullOrEmpty(id) ? null : SharedGameDataControllerProvider.Instance.Get<T>(id);
}
