/*
 * Sorts log entries, such as the Warning written for a missing log configuration.
 */
namespace Trailvex.Engine;

public enum LogKind { Error, Assert, Warning, Log, Exception }
