namespace OskelShared.Package.Model.Multiplayer.Common;

public class LobbyStatusDetail : BaseJsonObject
{
    /// <summary>The time until the run starts.</summary>
    public TimeSpan LobbyTimer { get; set; }
}
