/*
 * Runs the dots on the status line while the panel is shown. Start remembers the label and its
 * text and hands both to ThreeDotsAnimator; Stop cancels that and puts the text back.
 */
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

public partial class ReconnectingErrorPVC
{
    /// <summary>Animates an ellipsis after the panel's status line.</summary>
    [SuppressMessage("Design", "CA1001", Justification = "The token source is disposed when the animation stops.")]
    private sealed class EllipsesAnimationRoutine(ReconnectingErrorPVC outer)
    {
        /// <summary>
        /// Not null exactly while an animation is active, which also means that line and baseText
        /// are set.
        /// </summary>
        private CancellationTokenSource? RoutineCts;
        private Label? line;
        private string baseText = "";

        public void Start()
        {
            // Restores the plain text before it is read below; otherwise "Reconnecting.." could
            // become the new base text and gain more dots.
            Stop();
            line = outer.View!.Action;
            baseText = line.Text;
            RoutineCts = new();
            DoThreeDotsAnimation(RoutineCts.Token).Forget();
        }

        /// <summary>Stops the animation and restores the line's text.</summary>
        public void Stop()
        {
            // Makes repeated calls harmless: both the panel's disappearance and its destruction
            // end up here.
            if (RoutineCts == null)
                return;
            RoutineCts.Cancel();
            RoutineCts.Dispose();
            RoutineCts = null;
            line!.Text = baseText;
        }

        private FrameTask DoThreeDotsAnimation(CancellationToken cancellationToken) => ThreeDotsAnimator.AnimateDotsText(line!, baseText, cancellationToken);
    }
}
