namespace Trailvex.Client.UI;

/// <summary>One button of a <see cref="ButtonGroup"/> and the canvas group that fades it.</summary>
public class ButtonGroupElement
{
    public CanvasGroup CanvasGroup = null!;
    public Button Button = null!;
}
