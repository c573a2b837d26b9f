namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The result of commands that return nothing.</summary>
public class SuccessVoid : BaseJsonObject
{
    public static readonly SuccessVoid Instance = new();
}
