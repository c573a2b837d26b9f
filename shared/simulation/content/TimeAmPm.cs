/*
 * Names the halves of the day that TimeConfig shows authors.
 */
namespace OskelShared.Package.Simulation;

public enum TimeAmPm { Am, Pm }
