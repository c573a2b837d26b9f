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

/// <summary>A stack that lets in one panel at a time; the others wait.</summary>
public class PanelStackQueueSystem : PanelStackSystem
{
    private readonly Queue<IPanelViewController> PanelQueue = [];

    /// <summary>Pushes the panel now when the stack is empty, else when a panel has gone and it is this one's turn.</summary>
    public void PushToQueue(IPanelViewController controller)
    {
        if (Count > 0)
            PanelQueue.Enqueue(controller);
        else
            Push(controller);
    }

    public override void ViewDidDisappear(PanelStackControllerBehaviour container)
    {
        if (PanelQueue.TryDequeue(out var next))
            Push(next);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        PanelQueue.Clear();
    }
}
