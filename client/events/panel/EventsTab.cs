namespace Trailvex.Client.Events;

/// <summary>Also the index into the events panel's tabs.</summary>
public enum EventsTab
{
    Home = 0,
    Leaderboard = 1,
}
