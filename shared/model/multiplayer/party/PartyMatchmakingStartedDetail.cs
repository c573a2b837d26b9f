/*
 * Signals by its type alone that matchmaking has started.
 */
namespace OskelShared.Package.Model.Multiplayer.Party;

public class PartyMatchmakingStartedDetail : BaseJsonObject;
