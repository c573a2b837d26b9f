/*
 * Names three ways to change health; Set is zero, the default.
 */
namespace OskelShared.Package.Rules;

public enum HealthChangeType { Set, Add, Subtract }
