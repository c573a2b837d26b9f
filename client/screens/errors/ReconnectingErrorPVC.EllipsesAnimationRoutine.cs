using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

public partial class ReconnectingErrorPVC
{
    /// <summary>Animates an ellipsis after the panel's status line.</summary>
    [SuppressMessage("Design", "CA1001", Justification = "The token source is disposed when the animation stops.")]
    private sealed class EllipsesAnimationRoutine(ReconnectingErrorPVC outer)
    {
        private CancellationTokenSource? routineCts;
        private Label? line;
        private string baseText = "";

        public void Start()
        {
            Stop();
            line = outer.View!.Action;
            baseText = line.Text;
            routineCts = new();
            ThreeDotsAnimator.AnimateDotsText(line, baseText, routineCts.Token).Forget();
        }

        /// <summary>Stops the animation and restores the line's text.</summary>
        public void Stop()
        {
            if (routineCts == null)
                return;
            routineCts.Cancel();
            routineCts.Dispose();
            routineCts = null;
            line!.Text = baseText;
        }
    }
}
