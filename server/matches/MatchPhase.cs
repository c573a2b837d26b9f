/*
 * Names a match's stages; Lobby must stay first, as new matches start at the default value.
 */
namespace Trailvex.Server;

internal enum MatchPhase { Lobby, Countdown, Run, Settlement, Over }
