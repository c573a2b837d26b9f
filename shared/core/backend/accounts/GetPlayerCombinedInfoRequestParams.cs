namespace OskelShared.Package.Core;

/// <summary>What a login returns besides the session.</summary>
public class GetPlayerCombinedInfoRequestParams
{
    public bool GetUserAccountInfo { get; set; }
    public bool GetPlayerProfile { get; set; }
}
