namespace Trailvex.Engine;

/// <summary><c>Inside</c> clips the children to the graphic, <c>Outside</c> keeps them out of it.</summary>
public enum MaskMode { None, Inside, Outside }
