/*
 * Answers a connection check with a single flag.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class ConnectionCheckResponse : BaseJsonObject
{
    public bool Connected { get; set; }
}
