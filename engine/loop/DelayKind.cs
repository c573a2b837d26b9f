namespace Trailvex.Engine;

/// <summary><c>Real</c> follows the clock, also while frames are slow.</summary>
public enum DelayKind { Scaled, Unscaled, Real }
