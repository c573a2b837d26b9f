/*
 * Names three kinds of vibration; Standard, being 0, is the default value.
 */
namespace Trailvex.Engine;

public enum Vibration { Standard, Light, Refusal }
