namespace Trailvex.Client.UI;

/// <summary>The lifecycle event on which a component of the panel system registers, pushes or pops automatically.</summary>
public enum RegisterEvent
{
    Awake = 0,
    Start = 1,
    OnEnable = 2,

    /// <summary>Only when called from code.</summary>
    Manual = 3,

    /// <summary>While the host prepares the world's user interface.</summary>
    UIManager = 4,
}
