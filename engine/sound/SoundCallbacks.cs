/*
 * Bit flags, so one post can request both kinds: 1 | 4 = 5.
 */
namespace Trailvex.Engine;

[Flags]
public enum SoundCallbacks { None = 0, AK_EndOfEvent = 1, AK_Marker = 4 }
