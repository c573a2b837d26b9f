namespace OskelShared.Package.Core;

/// <summary>What a login brings along besides the session.</summary>
public class GetPlayerCombinedInfoRequestParams
{
    public bool GetUserAccountInfo { get; set; }
    public bool GetPlayerProfile { get; set; }
}
