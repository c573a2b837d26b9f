namespace Trailvex.Client.UI;

/// <summary>A stack that shows one panel at a time and queues the others.</summary>
public class PanelStackQueueSystem : PanelStackSystem
{
    private readonly Queue<IPanelViewController> PanelQueue = [];

    /// <summary>Pushes the panel if the stack is empty, else queues it. One queued panel is pushed each time a panel disappears.</summary>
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
