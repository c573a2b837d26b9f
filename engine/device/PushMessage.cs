using Newtonsoft.Json;

namespace Trailvex.Engine;

/// <param name="NotificationOpened">The player tapped the message.</param>
public record PushMessage(string? Title, string? Body, IReadOnlyDictionary<string, string> Data, bool NotificationOpened)
{
    /// <summary>False for a message of data only, and for one whose texts the phone has shown itself.</summary>
    [JsonIgnore] public bool HasNotification => Title != null || Body != null;
}
