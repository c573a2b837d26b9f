namespace Trailvex.Engine;

/// <summary>A thing that a sound event does when it is posted.</summary>
public abstract class SoundAction
{
    /// <summary>Done only when the object has one of these set; one of each group that is named.</summary>
    public List<SoundSwitch> Switches = [];

    /// <summary>Done only when the game is in one of these; one of each group that is named.</summary>
    public List<SoundState> States = [];

    /// <summary>Done only when no action with a choice fits.</summary>
    public bool Otherwise;

    /// <summary>Seconds from the post until it is done.</summary>
    public float Delay;

    internal bool HasChoice => Switches.Count + States.Count > 0;

    internal bool Fits(SceneObject on) =>
        Switches.GroupBy(choice => choice.Group).All(group => group.Contains(SoundEngine.SwitchOf(group.Key, on)))
        && States.GroupBy(choice => choice.Group).All(group => group.Contains(SoundEngine.StateOf(group.Key)));
}
