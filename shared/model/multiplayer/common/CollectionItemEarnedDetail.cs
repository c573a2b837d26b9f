using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>Someone has collected an item on the way.</summary>
public class CollectionItemEarnedDetail : BaseJsonObject
{
    /// <summary>The player; empty for an enemy.</summary>
    public string? TitleId { get; set; }

    /// <summary>In kilometres.</summary>
    public float RunDistance { get; set; }

    [JsonIgnore] public bool IsNpc => string.IsNullOrEmpty(TitleId);
}
