/*
 * Gives the direction of a statistic as a sign.
 */
namespace OskelShared.Package.Simulation;

public enum StatisticTrend { None = 0, Downward = -1, Upward = 1 }
