namespace Trailvex.Client;

/// <summary>The player's quest lines and their progress.</summary>
public partial class QuestController : GameController<QuestController>;
