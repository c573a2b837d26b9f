/*
 * Tells how a load ended; None means it still runs.
 */
namespace Trailvex.Engine;

public enum AssetStatus { None, Succeeded, Failed }
