namespace Trailvex.Engine;

/// <summary>Says a line once the lines before it have ended. A line on a silent bus is left out.</summary>
public sealed class Speak : SoundAction
{
    /// <summary>Played one after the other.</summary>
    public List<SoundSource> Words = [];

    public SoundBus? Bus;

    /// <summary>Seconds that the line may wait for its turn; after that it is out of date and left out.</summary>
    public float MaxWait = 4;

    /// <summary>Seconds before the line may be said again.</summary>
    public float Cooldown;

    /// <summary>The line as it reads now, each word delayed until the one before has ended. Null when a number has no recording.</summary>
    internal List<PlaySound>? Compose(SceneObject on)
    {
        List<PlaySound> sounds = [];
        var start = 0f;
        foreach (var word in Words)
        {
            if (word.Resolve(on) is not { } sound)
                return null;
            sounds.Add(new() { Sound = sound, Bus = Bus, Delay = start });
            start += sound.Seconds(loop: false);
        }
        return sounds;
    }
}
