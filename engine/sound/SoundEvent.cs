namespace Trailvex.Engine;

/// <summary>A list of sound actions that run when the event is posted.</summary>
public class SoundEvent : Asset
{
    public List<SoundAction> Actions = [];

    /// <summary>A post does nothing while the event is still playing, so that music goes on instead of starting over.</summary>
    public bool IsExclusive;

    /// <summary>May be played before any bank is loaded, as the first music is.</summary>
    public bool NeedsNoBank;

    private bool isPrepared;

    private IEnumerable<PlaySound> Sounds => Actions.OfType<PlaySound>();

    /// <summary>Makes the samples of all its sounds. Spoken words are decoded when they are first said: that is quick, and most never are.</summary>
    internal Task PrepareAsync()
    {
        isPrepared = true;
        return SoundEngine.IsAudible ? Task.WhenAll(Sounds.Select(sound => sound.PrepareAsync())) : Task.CompletedTask;
    }

    /// <summary>The actions that match the object's switches and the global states.</summary>
    internal IReadOnlyList<SoundAction> Choose(SceneObject on)
    {
        if (!isPrepared)
        {
            isPrepared = true;
            if (!NeedsNoBank && Sounds.Any())
                EngineLog.Write(LogKind.Warning, "This sound is played before a bank has loaded it, so it may begin late.", this);
        }
        var fitting = Actions.Where(action => !action.Otherwise && action.Fits(on)).ToArray();
        return fitting.Any(action => action.HasChoice) ? fitting : [.. Actions.Where(action => action.Fits(on))];
    }
}
