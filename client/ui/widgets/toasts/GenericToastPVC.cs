namespace Trailvex.Client.UI;

/// <summary>Shows the message last given to <see cref="SetMessage"/> on each push.</summary>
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
