namespace Trailvex.Client.Matchmaking;

/// <summary>Configures the lobby of a run that calibrates or tests the player's pace.</summary>
public class BaselineConfiguration : LobbyConfiguration;
