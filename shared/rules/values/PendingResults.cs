using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Rules;

/// <summary>
/// Reads task results without blocking: synchronous rules run on the thread that the tasks need in order to complete. A pending task keeps running
/// and logs its failure.
/// </summary>
public static class PendingResults
{
    /// <summary>Gets the result of a completed task, or rethrows its exception. False while it is pending.</summary>
    public static bool TryTake<T>(this FrameTask<T> work, [MaybeNullWhen(false)] out T result)
    {
        var over = work.IsCompleted;
        if (!over)
            work.Forget();
        result = over ? work.GetAwaiter().GetResult() : default;
        return over;
    }

    /// <summary>Rethrows the exception of a completed task; a pending one keeps running.</summary>
    public static void RaiseOrForget(this FrameTask work)
    {
        if (work.IsCompleted)
            work.GetAwaiter().GetResult();
        else
            work.Forget();
    }

    /// <summary>The player's inventory; null while it is loading. A failed lookup throws.</summary>
    public static IPlayerInventory? TakeInventory(this IEternalPlayerContext? player) =>
        player is not null && player.GetInventory().TryTake(out var inventory) ? inventory : null;

    /// <summary>The player's inventory; null while it is loading and when the lookup has failed.</summary>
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
