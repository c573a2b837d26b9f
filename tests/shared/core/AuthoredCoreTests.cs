/*
 * Writes sample JSON assets to a temporary folder and loads them as typed objects, checking names,
 * level titles and links between assets. The final check over the whole folder must find no
 * problem.
 */
namespace OskelShared.Tests;

public class AuthoredCoreTests
{
    [Fact]
    public void Core_content_loads_from_its_files()
    {
        using var content = new ContentFolder()
            .Add("sounds/Fox.json", """{ "$type": "SoundSwitch" }""")
            .Add("names.json", """
                {
                  "$type": "NicknamesCollection",
                  "Nouns": ["Fox"],
                  "Collections": [
                    { "Name": "Noun", "Elements": [{ "Key": "Fox", "Value": "sounds/Fox" }] },
                    { "Name": "Adjective", "Elements": [{ "Key": "Quick" }] }
                  ]
                }
                """)
            .Add(
                "levels.json",
                """{ "$type": "PlayerLevelUpConfig", "Enabled": true, "LevelingEntries": [{ "RequiredPlayerExp": 100 }, { "RequiredPlayerExp": 250 }] }""")
            .Add("link.json", """{ "$type": "DeepLink", "id": "x", "panelRef": "names", "showToastInForeground": true }""");

        var names = content.Store.Get<NicknamesCollection>("names");
        Assert.Equal("Fox", names.GetKeyInAllCollections("Fox")!.Name);
        // Quick is the only adjective, so the random pick has a certain result.
        Assert.Equal("Quick", names.Random().Adjective);

        var levels = content.Store.Get<PlayerLevelUpConfig>("levels").LevelingEntries;
        // The titles appear nowhere in the JSON: they follow from an entry's position, and the
        // first one is marked as the starting level.
        Assert.Equal(["Level 1 (Default Level For New Players)", "Level 2"], levels.Select(entry => entry.PlayerLevelTitleText));

        var link = content.Store.Get<DeepLink>("link");
        // The reference is written as the asset's path and resolves to the loaded collection; the
        // omitted stackRef stays null.
        Assert.Equal(("names", null), (link.panelRef!.AssetId, link.stackRef));
        Assert.Empty(content.Store.CheckAll());
    }
}
