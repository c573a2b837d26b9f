/*
 * Asks for the player's mission invitations and adds no parameters.
 */
namespace OskelShared.Package.Model.Matchmaking.Party;

public class ListMissionInvitesRequest : BaseJsonObject;
