/*
 * Names which frequencies a filter passes: below, above or around its cutoff.
 */
namespace Trailvex.Engine;

public enum FilterKind { LowPass, HighPass, BandPass }
