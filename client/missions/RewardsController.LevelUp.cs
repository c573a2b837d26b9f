namespace Trailvex.Client;

// The next level.
public partial class RewardsController
{
    /// <summary>Celebrates and claims the next level; ends when its screen has gone.</summary>
    public FrameTask DisplayLevelUpPanel() => throw new NotImplementedException();
}
