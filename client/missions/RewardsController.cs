namespace Trailvex.Client;

/// <summary>Shows the rewards that the player has earned.</summary>
public partial class RewardsController : GameController<RewardsController>;
