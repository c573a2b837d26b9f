using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Rules;

/// <summary>
/// Synchronous rules run on the thread that lookups need to finish, so they never wait: they take what is there.
/// Work that isn't over goes on, and reports its failure to the log.
/// </summary>
public static class PendingResults
{
    /// <summary>Takes the result of work that is over; its failure is raised here.</summary>
    public static bool TryTake<T>(this FrameTask<T> work, [MaybeNullWhen(false)] out T result)
    {
        var over = work.IsCompleted;
        if (!over)
            work.Forget();
        result = over ? work.GetAwaiter().GetResult() : default;
        return over;
    }

    /// <summary>Raises the failure of work that is over, and lets other work go on.</summary>
    public static void RaiseOrForget(this FrameTask work)
    {
        if (work.IsCompleted)
            work.GetAwaiter().GetResult();
        else
            work.Forget();
    }

    /// <summary>The player's inventory when its lookup is over; a failed lookup is raised.</summary>
    public static IPlayerInventory? TakeInventory(this IEternalPlayerContext? player) =>
        player is not null && player.GetInventory().TryTake(out var inventory) ? inventory : null;

    /// <summary>The player's inventory when it is at hand; a failed lookup counts as none.</summary>
    public static IPlayerInventory? InventoryAtHand(this IEternalPlayerContext? player)
    {
        if (player?.GetInventory() is not { } lookup)
            return null;
        if (lookup.AsTask().IsCompletedSuccessfully)
            return lookup.GetAwaiter().GetResult();

        lookup.Forget();
        return null;
    }
}
