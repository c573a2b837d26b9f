/*
 * Asks for the player's live events and has no parameters of its own.
 */
namespace OskelShared.Package.Model.GameEvents;

public class GetGameEventsRequest : BaseJsonObject;
