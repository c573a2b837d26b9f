namespace Trailvex.Engine;

/// <summary>A named kind of notification. A notification belongs to the channel whose id is its group.</summary>
public sealed record GameNotificationChannel(string Id, string Name, string Description);
