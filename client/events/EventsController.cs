namespace Trailvex.Client;

/// <summary>The live events, the daily tasks and the player's part in them.</summary>
public partial class EventsController : GameController<EventsController>;
