/*
 * Flags that can be combined: Subtitle with Title gives 6.
 */
namespace OskelShared.Package.Simulation;

[Flags]
public enum ObjectiveLayout { None = 0, CenterImage = 1, Subtitle = 2, Title = 4 }
