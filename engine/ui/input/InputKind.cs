/*
 * The kind decides which other properties of an InputEvent are filled in.
 */
namespace Trailvex.Engine;

public enum InputKind { PointerMove, PointerDown, PointerUp, PointerLeave, Wheel, KeyDown, KeyUp, Text, Focus }
