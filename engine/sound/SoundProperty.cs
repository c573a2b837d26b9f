/*
 * Selects what a SoundScale's curve value drives; Volume is the default, being zero.
 */
namespace Trailvex.Engine;

public enum SoundProperty { Volume, Pitch, Cutoff }
