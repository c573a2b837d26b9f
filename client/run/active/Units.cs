namespace Trailvex.Client.Run;

/// <summary>The unit in which a player reads distances.</summary>
public enum Units
{
    Miles = 0,
    Kilometers = 1,
}
