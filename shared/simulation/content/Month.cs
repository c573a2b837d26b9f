namespace OskelShared.Package.Simulation;

/// <summary>Counted from 0.</summary>
public enum Month { January, February, March, April, May, June, July, August, September, October, November, December }
