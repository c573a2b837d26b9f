/*
 * Runs the demo scene in a test host and compares the texts on the screen with the values in the
 * data store, once after loading and again after its timer has run.
 */
using Trailvex.Client.Datastore;

namespace Trailvex.Client.Tests;

public class DemoSceneTests
{
    [Fact]
    public void The_sample_shows_new_values_every_three_seconds()
    {
        using var game = new TestHost();
        Scenes.LoadAsync(DemoScene.Name);
        game.Step(frames: 2);
        var first = game.Texts();
        Assert.Contains(DataStore.Get<string>(DemoPaths.Test)!, first);
        Assert.Equal(DataStore.Get<bool>(DemoPaths.TestBool), first.Contains("The flag is set"));
        Assert.Equal(DataStore.Get<string>(DemoPaths.Menu) == "Menu1", first.Contains("First menu"));
        Assert.NotEqual(first.Contains("First menu"), first.Contains("Second menu"));

        // Four steps of one second each go past the three-second change.
        game.Step(1, 4);

        Assert.NotEqual(first, game.Texts());
    }
}
