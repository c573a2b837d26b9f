namespace Trailvex.Client;

/// <summary>Celebrates a new level and claims what it brings.</summary>
public class ClaimLevelRewardsPVC : KelvadiPVCModalBehaviour<ClaimLevelRewardsPV, PlayerLevelUpResponse?>
{
    public int OldLevel;
    public float OldRatValue;
    public float NewRatValue;

    /// <summary>The level has been claimed since the screen appeared.</summary>
    public bool complete;

    public override FrameTask<PlayerLevelUpResponse?> WaitForModalCompletedOrCancelled() => throw new NotImplementedException();
}
