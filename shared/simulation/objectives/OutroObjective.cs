/*
 * Shares all its behaviour with ExpositionObjective and differs only in type.
 */
namespace OskelShared.Package.Simulation;

public class OutroObjective : ExpositionObjective;
