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
