namespace Trailvex.Client.UI;

/// <summary>Lets dots grow behind a text: something is being waited for.</summary>
public static class ThreeDotsAnimator
{
    /// <summary>The body of a routine, which ends only when it is stopped.</summary>
    public static async FrameTask AnimateDotsText(Label textObject, string baseText, CancellationToken token)
    {
        for (var dots = 0; ; dots = (dots + 1) % 4)
        {
            await FrameTask.Delay(TimeSpan.FromSeconds(0.5), token: token);
            textObject.Text = baseText + new string('.', dots);
        }
    }
}
