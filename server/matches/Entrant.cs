namespace Trailvex.Server;

/// <summary>A player who looks for a match, alone or with a party.</summary>
internal sealed record Entrant(string TitlePlayerId, Nickname? Nickname = null, int PartySize = 0, bool LeadsParty = false);
