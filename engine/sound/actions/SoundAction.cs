namespace Trailvex.Engine;

/// <summary>One action that a sound event runs when it is posted.</summary>
public abstract class SoundAction
{
    /// <summary>The action runs only when, for each group named here, the object has one of these switches.</summary>
    public List<SoundSwitch> Switches = [];

    /// <summary>The action runs only when, for each group named here, one of these states is set.</summary>
    public List<SoundState> States = [];

    /// <summary>The action runs only when no action with switches or states matches.</summary>
    public bool Otherwise;

    /// <summary>Seconds from the post until the action runs.</summary>
    public float Delay;

    internal bool HasChoice => Switches.Count + States.Count > 0;

    internal bool Fits(SceneObject on) =>
        Switches.GroupBy(choice => choice.Group).All(group => group.Contains(SoundEngine.SwitchOf(group.Key, on)))
        && States.GroupBy(choice => choice.Group).All(group => group.Contains(SoundEngine.StateOf(group.Key)));
}
