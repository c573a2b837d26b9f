/*
 * Selects which flip ConditionResultChanged reports; the numeric values index its explanation
 * table.
 */
namespace OskelShared.Package.Rules;

public enum ChangeDirection { FalseToTrue, TrueToFalse }
