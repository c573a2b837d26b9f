namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>How far a player has run.</summary>
public class BaseRunStatusDetailPlayer : BaseJsonObject
{
    public string? TitleId { get; set; }

    /// <summary>In kilometres.</summary>
    public float Distance { get; set; }
}
