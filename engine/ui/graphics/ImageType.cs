/*
 * Selects Image's drawing path: whole, nine-patch, repeated or partly filled.
 */
namespace Trailvex.Engine;

public enum ImageType { Simple, Sliced, Tiled, Filled }
