namespace Trailvex.Client.Utility;

/// <summary>Which of the player's records of one game event is shown.</summary>
public enum EventContextSelectionMode
{
    PreferActiveEvent = 0,
    PreferExpiredEvent = 1,
    OnlyActiveEvent = 2,
    OnlyExpiredEvent = 3,
}
