namespace Trailvex.Client.UI;

/// <summary>Animates an ellipsis after a text, as a waiting indicator.</summary>
public static class ThreeDotsAnimator
{
    /// <summary>Cycles through zero to three dots until the token is cancelled.</summary>
    public static async FrameTask AnimateDotsText(Label textObject, string baseText, CancellationToken token)
    {
        for (var dots = 0; ; dots = (dots + 1) % 4)
        {
            await FrameTask.Delay(TimeSpan.FromSeconds(0.5), token: token);
            textObject.Text = baseText + new string('.', dots);
        }
    }
}
