/*
 * Asks for an inventory without naming a player, since it has no fields.
 */
namespace OskelShared.Package.Core;

public class GetUserInventoryRequest : BaseJsonObject;
