/*
 * Answers a dismissal and adds no data to the base type.
 */
namespace OskelShared.Package.Model.Matchmaking.Party;

public class DismissMissionInvitationResponse : BaseJsonObject;
