/*
 * Carries several GameData entries in one JSON record; the list may be null.
 */
namespace OskelShared.Package.Utils;

public class CombinedGameData : BaseJsonObject
{
    public List<GameData>? GameDataList { get; set; }
}
