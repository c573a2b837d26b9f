namespace Trailvex.Client.UI;

/// <summary>One button of a <see cref="ButtonGroup"/>, and what fades with it.</summary>
public class ButtonGroupElement
{
    public CanvasGroup CanvasGroup = null!;
    public Button Button = null!;
}
