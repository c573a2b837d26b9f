namespace Trailvex.Client.Run;

/// <summary>The moment of an objective that triggers a node.</summary>
public enum ObjectiveMoment
{
    /// <summary>The objective is known and has not begun.</summary>
    Announced,
    Running,
    Over,
}
