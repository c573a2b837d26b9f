using System.Collections.Concurrent;

namespace OskelShared.Package.Core;

/// <summary>What one simulation (a match, a request) has of its own instead of the process-wide holders.</summary>
public sealed class SharedServices
{
    private readonly ConcurrentDictionary<object, object?> values = new();

    public SharedServices(IGameDataController gameData, Random? random = null)
    {
        ArgumentNullException.ThrowIfNull(gameData);
        Random = random;
        using (SharedScope.Enter(this))
            SharedGameDataControllerProvider.Instance = gameData;
    }

    /// <summary>Draws the numbers of this scope, so that a battle can be replayed; none for the common generator.</summary>
    public Random? Random { get; }

    internal bool TryGet(object holder, out object? value) => values.TryGetValue(holder, out value);

    internal void Set(object holder, object? value) => values[holder] = value;
}
