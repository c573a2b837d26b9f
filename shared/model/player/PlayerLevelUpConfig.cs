namespace OskelShared.Package.Model.Player;

/// <summary>The experience that each player level requires, from level 1 to the highest. The first enabled configuration is used.</summary>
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
