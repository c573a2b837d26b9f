namespace OskelShared.Package.Model.Player;

/// <summary>
/// The experience that each player level takes. The first entry belongs to level 1, and the last one to the highest
/// level. The first enabled configuration counts.
/// </summary>
public class PlayerLevelUpConfig : GameData, IAuthoredCallbacks
{
    public bool Enabled;
    public List<PlayerLevelUpEntry> LevelingEntries = [];

    public void BeforeSave()
    {
    }

    public void AfterLoad()
    {
        for (var i = 0; i < LevelingEntries.Count; i++)
            LevelingEntries[i].PlayerLevel = i + 1;
    }
}
