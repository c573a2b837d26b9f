/*
 * Ties a named callback to the owner by which GameConsole removes it.
 */
namespace Trailvex.Engine;

internal sealed record ConsoleAction(object Owner, string Name, Action Run);
