namespace Trailvex.Engine;

/// <summary>What may be typed into a <see cref="TextInput"/>. A password and a pin are shown as dots.</summary>
public enum InputContent { Standard, Email, Password, Pin, Number, MultiLine }
