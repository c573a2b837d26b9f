namespace Trailvex.Client.Matchmaking;

/// <summary>The lobby of a run that finds or tries out a pace.</summary>
public class BaselineConfiguration : LobbyConfiguration;
