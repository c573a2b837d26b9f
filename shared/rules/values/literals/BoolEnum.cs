/*
 * Names the two states of a flag, through which BooleanValue exposes its own.
 */
namespace OskelShared.Package.Rules;

public enum BoolEnum { False, True }
