namespace Trailvex.Engine;

/// <summary>A real-time parameter (RTPC): a number that sounds follow while they play.</summary>
public class SoundRtpc : Asset
{
    /// <summary>The value until one is set.</summary>
    public float Default;

    /// <summary>One value for the whole game, on whichever object it is set.</summary>
    public bool IsGlobal;
}
