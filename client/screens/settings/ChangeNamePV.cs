namespace Trailvex.Client;

/// <summary>The field for the new name, with its buttons.</summary>
public partial class ChangeNamePV : PanelViewSelfController<ChangeNamePVC>, IModalPanelView
{
    private readonly FrameTaskSource<bool> answer = new();

    public FrameTask<bool> WaitForModalCompleteOrCancelled() => answer.Task;
}
