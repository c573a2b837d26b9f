/*
 * Selects whether several values are added up or averaged.
 */
namespace OskelShared.Package.Simulation;

public enum AggregationType { Sum, Average }
