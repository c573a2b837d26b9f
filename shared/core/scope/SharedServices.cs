using System.Collections.Concurrent;

namespace OskelShared.Package.Core;

/// <summary>The state that one simulation (a match, a request) uses instead of the process-wide holders.</summary>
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

    /// <summary>This scope's random generator, so that a battle can be replayed; null for the shared one.</summary>
    public Random? Random { get; }

    internal bool TryGet(object holder, out object? value) => values.TryGetValue(holder, out value);

    internal void Set(object holder, object? value) => values[holder] = value;
}
