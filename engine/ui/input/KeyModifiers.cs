namespace Trailvex.Engine;

/// <summary>Keys held beside another one. <see cref="Command"/> is the key for shortcuts: Control, or Command on a Mac.</summary>
[Flags]
public enum KeyModifiers { None = 0, Shift = 1, Command = 2, Alt = 4 }
