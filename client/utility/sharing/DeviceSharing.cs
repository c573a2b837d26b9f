namespace Trailvex.Client;

/// <summary>Offers what is on the screen to the player's other apps.</summary>
public static class DeviceSharing
{
    /// <summary>Takes the picture at the end of this frame; returns at once.</summary>
    public static void ShareScreenshot(string? subject, string? text, string? title, string? url) => throw new NotImplementedException();
}
