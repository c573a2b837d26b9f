/*
 * Offers the handling of WriteEvents, with its limit, under another operation name.
 */
namespace Trailvex.Server;

internal sealed class WriteTelemetryEvents() : WriteEvents("WriteTelemetryEvents");
