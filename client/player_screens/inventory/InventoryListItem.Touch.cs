/*
 * Makes a card shrink under the pointer and return to its resting size when the pointer leaves or
 * lifts, with a larger pair of scales for selected cards.
 */
namespace Trailvex.Client.PlayerScreens;

// Scales the card down while it is pressed.
public partial class InventoryListItem : IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler
{
    private const float PressSeconds = 0.15f;

    /// <summary>
    /// Stays true when the pointer leaves, so that coming back during the same press shrinks the
    /// card again.
    /// </summary>
    private bool isPressing;

    private float RestingScale => IsSelected ? SelectedScale : 1;
    private float PressedScale => IsSelected ? 1.05f : 0.95f;

    public void OnPointerDown(PointerEvent e)
    {
        isPressing = true;
        Scale(PressedScale);
    }

    public void OnPointerUp(PointerEvent e)
    {
        isPressing = false;
        Scale(RestingScale);
    }

    public void OnPointerEnter(PointerEvent e)
    {
        if (isPressing)
            Scale(PressedScale);
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (isPressing)
            Scale(RestingScale);
    }

    private void Scale(float to) => Transform.TweenScale(to, PressSeconds);
}
