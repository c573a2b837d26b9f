/*
 * Names the comparisons; their values index an explanation table, so they must run from zero
 * without gaps.
 */
namespace OskelShared.Package.Rules;

public enum ConditionComparison { EqualTo, NotEqualTo, LessThan, LessThanOrEqual, GreaterThan, GreaterThanOrEqual }
