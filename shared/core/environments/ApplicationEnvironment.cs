namespace OskelShared.Package.Core;

/// <summary>The backend environment that the game runs against.</summary>
public enum ApplicationEnvironment
{
    Unknown = 0,
    Nonprod = 1,
    Production = 2,
    Testing = 3,
}
