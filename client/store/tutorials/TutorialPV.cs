/*
 * Applies one state of a tutorial to the view: its text, the scrim's color, the box's place and
 * whether a tap counts. Only `ClickAnywhere` makes the screen tappable and shows the hint.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>What a tutorial says, over the dimmed screen.</summary>
public partial class TutorialPV : PanelView
{
    private const float EdgeDistance = 140;

    private Shape scrim = null!;
    private Label message = null!;
    private SceneObject hint = null!;
    private RectTransform box = null!;
    private Button tapArea = null!;

    /// <summary>The player has touched the screen to go on.</summary>
    internal Action? OnAdvance { get; set; }

    public void Show(Tutorial tutorial, Tutorial.State state)
    {
        var isTapped = state.ProgressionMethod == Tutorial.State.Progression.ClickAnywhere;
        scrim.Color = tutorial.ScrimColor;
        message.Text = state.Message;
        hint.SetActive(isTapped);
        tapArea.Interactable = isTapped;
        var (place, distance) = state.MessageLocation switch
        {
            Tutorial.State.TextLocation.Top => (1f, -EdgeDistance),
            Tutorial.State.TextLocation.Bottom => (0f, EdgeDistance),
            _ => (0.5f, 0f),
        };
        // Anchor and pivot share one point, so the distance runs from edge to edge whatever the
        // box's height: at the top, -140 puts the box's upper edge 140 below the screen's.
        box.AnchorMin = box.AnchorMax = box.Pivot = new(0.5f, place);
        box.AnchoredPosition = new(0, distance);
    }
}
