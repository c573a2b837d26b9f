/*
 * Names the curves that EaseExtensions.At computes; OutQuad, being first, is the default value.
 */
namespace Trailvex.Engine;

public enum Ease { OutQuad, Linear, InSine, OutSine, InOutSine, InQuad, InOutQuad, OutCubic, OutBack }
