namespace Trailvex.Engine;

/// <summary><c>Pluck</c> is a string that dies away, <c>Bell</c> struck metal.</summary>
public enum Wave { Sine, Triangle, Saw, Square, Noise, Pluck, Bell }
