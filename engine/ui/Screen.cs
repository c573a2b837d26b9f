namespace Trailvex.Engine;

/// <summary>The phone's screen, in pixels.</summary>
public static class Screen
{
    public static int Width => (int)UiFrame.PixelSize.X;
    public static int Height => (int)UiFrame.PixelSize.Y;

    /// <summary>The part that no notch or gesture bar covers: all of it in a window.</summary>
    public static Rect SafeArea => new(0, 0, Width, Height);

    /// <summary>The picture at the end of this frame, as a png file.</summary>
    public static async FrameTask<byte[]> CapturePng()
    {
        await FrameTask.Yield(FrameStep.EndOfFrame);
        return UiFrame.Png();
    }
}
