/*
 * Tells whether a ranking goes by placement or by percentile.
 */
namespace OskelShared.Package.Simulation;

public enum RankingType { Placement, Percentile }
