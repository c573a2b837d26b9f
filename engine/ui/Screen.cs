namespace Trailvex.Engine;

/// <summary>The phone's screen, in pixels.</summary>
public static class Screen
{
    public static int Width => throw new NotImplementedException();
    public static int Height => throw new NotImplementedException();
    /// <summary>The part that no notch or gesture bar covers.</summary>
    public static Rect SafeArea => throw new NotImplementedException();
    /// <summary>The next picture as a png file.</summary>
    public static FrameTask<byte[]> CapturePng() => throw new NotImplementedException();
}
