namespace Trailvex.Client.UI;

/// <summary>The moment at which a component of the panel system acts by itself.</summary>
public enum RegisterEvent
{
    Awake = 0,
    Start = 1,
    OnEnable = 2,

    /// <summary>Never by itself.</summary>
    Manual = 3,

    /// <summary>While the host prepares the world's user interface.</summary>
    UIManager = 4,
}
