/*
 * Behaves exactly like ExpositionObjective but has a type of its own.
 */
namespace OskelShared.Package.Simulation;

public class IntroObjective : ExpositionObjective;
