/*
 * Writes a random value to each demo path once at start and then repeatedly, with DestroyToken
 * passed to the repetition. Each write calls the listeners of its path, which updates the bindings
 * in DemoScene.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Datastore;

/// <summary>Gives the sample scene something to show: new values every few seconds.</summary>
public class DemoModel : Component
{
    private static readonly string[] texts = ["Hello World", "Peanut", "Butter", "Jelly", "Parsley", "Sage", "Rosemary", "Thyme"];

    public float timeBetweenUpdates = 3;

    protected override void Start()
    {
        WriteValues();
        TaskUtils.RepeatActionByTime(timeBetweenUpdates, WriteValues, DestroyToken, updateMode: DelayKind.Real).Forget();
    }

    private static void WriteValues()
    {
        var random = Randomness.Effects;
        DataStore.Set(DemoPaths.Test, texts[random.Next(texts.Length)]);
        // The upper bounds are exclusive: 10 to 19 plus -10 to 9 gives 0 to 28.
        DataStore.Set(DemoPaths.Test1, random.Next(10, 20) + random.Next(-10, 10));
        // The two tens cancel out, which leaves a float from 0 to just under 30.
        DataStore.Set(DemoPaths.Test2, 10 + 10 * random.NextSingle() + 20 * random.NextSingle() - 10);
        DataStore.Set(DemoPaths.TestBool, random.NextSingle() * 100 >= 50);
        // These must equal the child names in DemoScene, because SetChildActiveVB compares names.
        DataStore.Set(DemoPaths.Menu, random.Next(2) == 0 ? "Menu1" : "Menu2");
    }
}
