namespace OskelShared.Package.Utils;

/// <summary>A batch of content.</summary>
public class CombinedGameData : BaseJsonObject
{
    public List<GameData>? GameDataList { get; set; }
}
