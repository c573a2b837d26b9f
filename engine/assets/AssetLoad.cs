namespace Trailvex.Engine;

/// <summary>The state shared by all copies of one <see cref="AssetHandle{T}"/>.</summary>
internal sealed class AssetLoad<T>
{
    private readonly TaskCompletionSource<T> source = new();

    /// <summary>The assets that this load keeps in use once it has succeeded.</summary>
    public IReadOnlyList<AssetEntry> Entries { get; private set; } = [];

    public Task<T> Task => source.Task;
    public float Progress { get; set; }
    public bool IsReleased { get; set; }

    public void Succeed(T result, IReadOnlyList<AssetEntry> entries)
    {
        Entries = entries;
        source.SetResult(result);
    }

    /// <summary>Cancels a load that was released before it completed.</summary>
    public void Cancel() => source.SetCanceled();

    public void Fail(Exception error) => source.SetException(error);
}
