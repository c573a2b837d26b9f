namespace Trailvex.Engine;

/// <summary>Where filling starts; the two radial ones start at the top.</summary>
public enum FillMethod { Left, Right, Bottom, Top, Clockwise, Anticlockwise }
