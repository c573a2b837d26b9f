/*
 * Selects how CompoundCondition joins its children; And is zero and so the default.
 */
namespace OskelShared.Package.Rules;

public enum CompoundType { And, Or }
