namespace OskelShared.Package.Core;

/// <summary>A set of environments; each environment's number is its own flag.</summary>
[Flags]
public enum ApplicationEnvironmentFlags : uint
{
    None = 0,
    Nonprod = ApplicationEnvironment.Nonprod,
    Production = ApplicationEnvironment.Production,
}
