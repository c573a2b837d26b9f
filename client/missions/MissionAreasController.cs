namespace Trailvex.Client;

/// <summary>The missions that are open at the moment, and the chosen one.</summary>
public partial class MissionAreasController : GameController<MissionAreasController>;
