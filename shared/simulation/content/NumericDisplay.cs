/*
 * Lists the number formats that StatisticDisplay switches on, Integer being the default.
 */
namespace OskelShared.Package.Simulation;

public enum NumericDisplay { Integer, Pace, Floating }
