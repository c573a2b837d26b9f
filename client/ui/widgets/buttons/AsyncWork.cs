using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>What one touch of a control has started. Until it has ended, the control takes no other touch and keeps its look.</summary>
internal sealed class AsyncWork
{
    /// <summary>The last that was started.</summary>
    public FrameTask Task { get; private set; }

    public bool IsRunning => !Task.IsCompleted;

    /// <param name="ended">Called also after a failure, which is then thrown; not when the control has gone meanwhile.</param>
    public async FrameTask Run(Selectable control, Func<FrameTask> work, Action ended)
    {
        Task = work();
        try
        {
            await Task;
        }
        finally
        {
            if (control.Exists())
                ended();
        }
    }

    /// <summary>All at once, or each after the one before; the first failure ends it.</summary>
    public static async FrameTask Call(IEnumerable<Func<FrameTask>> callbacks, bool concurrently)
    {
        if (concurrently)
            await FrameTask.WhenAll([.. callbacks.Select(callback => callback())]);
        else
        foreach (var callback in callbacks)
            await callback();
    }
}
