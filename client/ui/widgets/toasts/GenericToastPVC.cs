namespace Trailvex.Client.UI;

/// <summary>Keeps its sentence for the next push.</summary>
public class GenericToastPVC : KelvadiPVCBehaviour<GenericToastPV>
{
    internal string text = "";

    public void SetMessage(string text) => this.text = text;

    public override FrameTask ViewWillAppear()
    {
        View!.SetMessage(text);
        return FrameTask.CompletedTask;
    }
}
