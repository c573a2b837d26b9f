/*
 * Holds one notification's values in memory. GameNotificationsManager creates it and sets
 * Scheduled on adding it to the pending ones; through IGameNotification that property can only be
 * read.
 */
namespace Trailvex.Engine;

internal sealed class GameNotification : IGameNotification
{
    public int? Id { get; set; }
    public string? Title { get; set; }
    public string? Body { get; set; }
    public string? Subtitle { get; set; }
    public string? Group { get; set; }
    public int? BadgeNumber { get; set; }
    public string? SmallIcon { get; set; }
    public string? LargeIcon { get; set; }
    public bool ShouldAutoCancel { get; set; }
    public DateTime? DeliveryTime { get; set; }
    public bool Scheduled { get; set; }
}
