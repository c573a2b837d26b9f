/*
 * Holds the authored content against the game's code in three ways: the asset store checks its own
 * assets, singleton classes are matched by name with asset files, and pairs of gear drawings are
 * compared with their colours taken out. xUnit builds the class anew for each test, so each one
 * opens and disposes a host of its own. The folders are read from disk, so new files are covered
 * without a change here.
 */
using System.Text.RegularExpressions;
using Trailvex.Client.Host;

namespace Trailvex.Client.Tests;

/// <summary>Checks all authored content against the game's classes.</summary>
public sealed class ContentCheckTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_asset_loads_and_has_nothing_to_complain_about() => Problems.AssertNone(Assets.CheckAll());

    [Fact]
    public void Every_controller_and_service_has_its_asset()
    {
        var authored = Directory.GetFiles(Path.Combine(Assets.Store.Folder, "controllers"))
            .Concat(Directory.GetFiles(Path.Combine(Assets.Store.Folder, "services")));
        var classes = typeof(GameMaster).Assembly.GetTypes().Where(type => !type.IsAbstract && IsSingleton(type));

        // Both sides are sorted and compared as whole lists, so a class without an asset fails,
        // and so does an asset without a class.
        Assert.Equal(classes.Select(type => type.Name).Order(), authored.Select(file => Path.GetFileNameWithoutExtension(file)!).Order());
    }

    [Fact]
    public void Gear_that_a_player_has_yet_to_find_is_shown_by_its_own_outline()
    {
        var art = Path.Combine(Assets.Store.Folder, "art");
        foreach (var drawing in Directory.GetFiles(Path.Combine(art, "gear")))
            Assert.Equal(Shapes(drawing), Shapes(Path.Combine(art, "silhouettes", Path.GetFileName(drawing))));

        static string Shapes(string file) => Regex.Replace(File.ReadAllText(file), "#[0-9A-Fa-f]{3,6}", "");
    }

    /// <summary>
    /// Climbs the base types until it meets a closed ScriptableSingleton&lt;&gt;; the null above
    /// object ends the climb with false.
    /// </summary>
    private static bool IsSingleton(Type? type) =>
        type != null && (type is { IsGenericType: true } && type.GetGenericTypeDefinition() == typeof(ScriptableSingleton<>) || IsSingleton(type.BaseType));
}
