namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A player has joined or left.</summary>
public abstract class BasePlayerAttendanceDetail<Tplayer> : BaseJsonObject where Tplayer : BasePlayerDetail
{
    public Tplayer? Player { get; set; }
}
